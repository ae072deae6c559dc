import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_SchedulingList as Route } from './routes';

export const RouterStackScreen_SchedulingList: RouterStackScreenItem[] = [
  {
    name: Route.schedulingList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '档期表' },
  },
  {
    name: Route.AddFlight,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '新增档期' },
  },
];
