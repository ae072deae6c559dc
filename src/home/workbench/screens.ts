import type { RouterStackScreenItem } from '../../services/routeGroup';

export const RouterStackScreen_Workspace: RouterStackScreenItem[] = [];
