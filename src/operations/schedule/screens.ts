import type { RouterStackScreenItem } from '../../services/routeGroup';
import { AddFlight } from './AddFlight';
import { TRouterNameEnum_SchedulingList as Route } from './routes';
import { SchedulingList } from './SchedulingList';

export const RouterStackScreen_SchedulingList: RouterStackScreenItem[] = [
  {
    name: Route.schedulingList,
    get component() {
      return SchedulingList;
    },
    options: { title: '档期表' },
  },
  {
    name: Route.AddFlight,
    get component() {
      return AddFlight;
    },
    options: { title: '新增档期' },
  },
];
