import { DeviceEventEmitter, NativeModules } from 'react-native';
import { tellHost } from '../../services/hostCall';
import { navigateReset } from '../../services/navigation';
import { navigationRef } from '../../services/navigationRef';
import { knownRoute, replaceCertificate } from './firstRoute';
import type { LaunchProperties } from './launch';

interface OpenPageEvent {
  name: string;
  needResetRoot?: boolean | null;
  [field: string]: unknown;
}

export const tellRouteDrawn = (key: string) =>
  tellHost('extra', 'notificationNativeRenderFinish', { key });

function openPage(event: OpenPageEvent, companyId?: string) {
  const known = knownRoute(event.name);
  const { route, params } = replaceCertificate(
    { ...known, params: { ...event, ...known.params } },
    companyId,
  );
  if (event.needResetRoot ?? true) {
    navigateReset(navigationRef, route, params);
    tellRouteDrawn('home');
  } else {
    navigationRef.navigate(route, params, { pop: true });
  }
}

/** Opens the pages that the Android host asks for; gives back the operation that ends it. */
export function listenToHostPages(launch: LaunchProperties): () => void {
  if (!NativeModules.extra) return () => {};
  tellRouteDrawn(launch.routerKey || 'home');
  const subscription = DeviceEventEmitter.addListener('openPage', (event: OpenPageEvent) =>
    openPage(event, launch.appConfig?.companyId),
  );
  return () => subscription.remove();
}
