import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_SmallSchool as Route } from './routes';

export const RouterStackScreen_SmallSchool: RouterStackScreenItem[] = [
  {
    name: Route.SmallSchool,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '我的网校' },
  },
  {
    name: Route.ClassConfig,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '课程配置' },
  },
];
