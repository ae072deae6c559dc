import { getRootState } from '../navigation/navigationRef';
import type { Navigation } from '../navigation/navigation';
import { pageTool } from './pageTool';

type RouteFields = Record<string, unknown> & { initialRoute?: string };

/** On the stack, but no screens of the screen list. */
const OWN_SCREENS = ['Home', 'androidPreLoadInitPage'];

/** Opens a route only when the stack holds it; tells whether it did. */
export function openRouterUri(
  navigation: Pick<Navigation, 'navigate'>,
  routeName: string,
  params?: RouteFields,
): boolean {
  if (params?.initialRoute) {
    const inner = openRouterUri(navigation, params.initialRoute, { ...params, initialRoute: '' });
    if (inner) return true;
  }
  const isKnown =
    !OWN_SCREENS.includes(routeName) && !!getRootState()?.routeNames.includes(routeName);
  console.log('打开路由', routeName, isKnown ? '' : '（不存在）');
  if (isKnown) pageTool.navigateByName(navigation, routeName, params);
  return isKnown;
}
