import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_QueryCredit as Route } from './routes';

export const RouterStackScreen_QueryCredit: RouterStackScreenItem[] = [
  {
    name: Route.queryCredit,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '信用查询' },
  },
  {
    name: Route.queryResult,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '诚信查询' },
  },
  {
    name: Route.creditEnquiry,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '信用查询' },
  },
  {
    name: Route.queryRecord,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '查询记录' },
  },
  {
    name: Route.creditQueryResults,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '信用查询' },
  },
];
