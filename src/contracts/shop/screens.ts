/*
 * Ties the route name of the shop chooser to its component, given as a function and so read only
 * when that is called.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { TRouterNameEnum_Shop as Route } from './routes';
import { SelectShop } from './SelectShop';

export const RouterStackScreen_Shop: RouterStackScreenItem[] = [
  screen(Route.SelectShop, () => SelectShop, '门店列表'),
];
