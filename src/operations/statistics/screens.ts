import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Statistics as Route } from './routes';

export const RouterStackScreen_Statistics: RouterStackScreenItem[] = [
  {
    name: Route.statistics,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '业务统计' },
  },
  {
    name: Route.BusinessStatistics,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '业务统计' },
  },
  {
    name: Route.TrafficStatistics,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '流量统计' },
  },
];
