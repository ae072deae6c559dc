import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Shop as Route } from './routes';

export const RouterStackScreen_Shop: RouterStackScreenItem[] = [
  {
    name: Route.SelectShop,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '门店列表' },
  },
];
