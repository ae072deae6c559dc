/*
 * Ties the route names of the schedule board and the booking form to their components and titles,
 * for the navigation stack to register.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { AddFlight } from './AddFlight';
import { TRouterNameEnum_SchedulingList as Route } from './routes';
import { SchedulingList } from './SchedulingList';

export const RouterStackScreen_SchedulingList: RouterStackScreenItem[] = [
  screen(Route.schedulingList, () => SchedulingList, '档期表'),
  screen(Route.AddFlight, () => AddFlight, '新增档期', ['id', 'auntId']),
];
