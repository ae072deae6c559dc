import { replaceScreen, type Navigation } from '../../services/navigation';
import { getRoutes } from '../../services/navigationRef';
import { pageTool } from '../../services/publicTool/pageTool';
import type { RouteName } from '../../services/routeGroup';

/**
 * Goes back to a screen below as it was opened: another navigation to it would
 * take its parameters away. One that is not there takes the place of this one.
 */
export function returnToScreen(navigation: Navigation, name: string): void {
  const below = getRoutes().findLast((route) => route.name === name);
  if (below) pageTool.navigateByName(navigation, name, below.params);
  else replaceScreen(navigation, name as RouteName & 'schedulingList');
}
