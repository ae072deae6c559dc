import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_SignInCenter as Route } from './routes';

export const RouterStackScreen_SignInCenter: RouterStackScreenItem[] = [
  {
    name: Route.signInCenter,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '签到中心' },
  },
  {
    name: Route.SignRulerDes,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '积分说明' },
  },
  {
    name: Route.CreditDetails,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '积分明细' },
  },
  {
    name: Route.SignCalendar,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '签到日历' },
  },
];
