import type { RouterStackScreenItem } from '../../services/routeGroup';
import { CreditDetails } from './CreditDetails';
import { TRouterNameEnum_SignInCenter as Route } from './routes';
import { SignCalendar } from './SignCalendar';
import { SignInCenter } from './SignInCenter';
import { SignRulerDes } from './SignRulerDes';

export const RouterStackScreen_SignInCenter: RouterStackScreenItem[] = [
  {
    name: Route.signInCenter,
    get component() {
      return SignInCenter;
    },
    options: { title: '签到中心' },
  },
  {
    name: Route.SignRulerDes,
    get component() {
      return SignRulerDes;
    },
    options: { title: '积分说明' },
  },
  {
    name: Route.CreditDetails,
    get component() {
      return CreditDetails;
    },
    options: { title: '积分明细' },
  },
  {
    name: Route.SignCalendar,
    get component() {
      return SignCalendar;
    },
    options: { title: '签到日历' },
  },
];
