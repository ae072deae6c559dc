import { replaceScreen, type Navigation } from '../../services/navigation/navigation';
import { ownRoutes } from '../../services/navigation/outside';
import { pageTool } from '../../services/publicTool/pageTool';
import type { RouteName } from '../../services/navigation/routeGroup';

/** Goes back to a screen below. One that is not there takes the place of this one. */
export function returnToScreen(navigation: Navigation, name: string): void {
  const isBelow = ownRoutes().some((route) => route.name === name);
  if (isBelow) pageTool.navigateByName(navigation, name);
  else replaceScreen(navigation, name as RouteName & 'schedulingList');
}
