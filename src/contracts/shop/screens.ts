import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Shop as Route } from './routes';
import { SelectShop } from './SelectShop';

export const RouterStackScreen_Shop: RouterStackScreenItem[] = [
  {
    name: Route.SelectShop,
    get component() {
      return SelectShop;
    },
    options: { title: '门店列表' },
  },
];
