import type { Navigation } from '../services/navigation';
import { pageTool } from '../services/publicTool/pageTool';
import { navigationRouters } from './screenList';

type RouteFields = Record<string, unknown> & { initialRoute?: string };

/** Opens a route only when the stack holds it; tells whether it did. */
export function openRouterUri(
  navigation: Navigation,
  routeName: string,
  params?: RouteFields,
): boolean {
  if (params?.initialRoute) {
    const inner = openRouterUri(navigation, params.initialRoute, { ...params, initialRoute: '' });
    if (inner) return true;
  }
  const isKnown = navigationRouters.includes(routeName);
  console.log('打开路由', routeName, isKnown ? '' : '（不存在）');
  if (isKnown) pageTool.navigateByName(navigation, routeName, params);
  return isKnown;
}
