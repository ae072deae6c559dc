import type { RouterStackScreenItem } from '../../services/routeGroup';
import { BusinessStatistics } from './charts/BusinessStatistics';
import { TRouterNameEnum_Statistics as Route } from './routes';
import { Statistics } from './Statistics';
import { TrafficStatistics } from './traffic/TrafficStatistics';

export const RouterStackScreen_Statistics: RouterStackScreenItem[] = [
  {
    name: Route.statistics,
    get component() {
      return Statistics;
    },
    options: { title: '业务统计' },
  },
  {
    name: Route.BusinessStatistics,
    get component() {
      return BusinessStatistics;
    },
    options: { title: '业务统计' },
  },
  {
    name: Route.TrafficStatistics,
    get component() {
      return TrafficStatistics;
    },
    options: { title: '流量统计' },
  },
];
