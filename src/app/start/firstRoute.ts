import { Platform } from 'react-native';
import { customCertificateConfig } from '../../services/certificateConfig';
import { navigationRouters } from '../screenList';
import type { LaunchProperties, TokenRecord } from './launch';

export interface RouteChoice {
  route: string;
  params: Record<string, unknown>;
}

/** "OnlineTrainStudent-3" names the route and hands its screen the number. */
function cutTrainingRoute(route: string): RouteChoice {
  const at = route.indexOf('-');
  if (!route.startsWith('OnlineTrain') || at < 0) return { route, params: {} };
  return {
    route: route.slice(0, at),
    params: { initialroute: parseInt(route.slice(at + 1), 10) },
  };
}

/** Some companies' `Certificate` is an outside page. */
export function replaceCertificate(choice: RouteChoice, companyId?: string): RouteChoice {
  const outside = choice.route === 'Certificate' ? customCertificateConfig(companyId) : undefined;
  return outside
    ? { route: outside.route, params: { ...choice.params, ...outside.param } }
    : choice;
}

/** The route as the host launched it. */
export function launchedRoute(launch: LaunchProperties, record: TokenRecord): string {
  if (Platform.OS === 'android') return launch.initialroute || launch.routerKey || 'EmptyApp';
  return record.token ? 'Home' : 'Login';
}

/** The route that the stack can show: one that it lacks becomes the empty page. */
export function knownRoute(launched: string): RouteChoice {
  const cut = cutTrainingRoute(launched);
  const isKnown =
    navigationRouters.includes(cut.route) ||
    cut.route === 'Home' ||
    cut.route === 'androidPreLoadInitPage';
  if (isKnown) return cut;
  if (__DEV__) console.warn(`There is no screen “${cut.route}”`);
  return { ...cut, route: 'EmptyApp' };
}
