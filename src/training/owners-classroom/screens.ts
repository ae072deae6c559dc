import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_BossClassroom as Route } from './routes';

export const RouterStackScreen_BossClassroom: RouterStackScreenItem[] = [
  {
    name: Route.CommercialCollege,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '老板讲堂' },
  },
  {
    name: Route.MyClass,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '我的课程' },
  },
];
