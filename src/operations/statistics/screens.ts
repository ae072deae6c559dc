/*
 * Ties each route name to its component and its title. The components are handed over through
 * functions, so building the list does not read them yet. Two screens share a title, and the route
 * name alone tells them apart.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { BusinessStatistics } from './charts/BusinessStatistics';
import { TRouterNameEnum_Statistics as Route } from './routes';
import { Statistics } from './Statistics';
import { TrafficStatistics } from './traffic/TrafficStatistics';

export const RouterStackScreen_Statistics: RouterStackScreenItem[] = [
  screen(Route.statistics, () => Statistics, '业务统计'),
  screen(Route.BusinessStatistics, () => BusinessStatistics, '业务统计'),
  screen(Route.TrafficStatistics, () => TrafficStatistics, '流量统计'),
];
