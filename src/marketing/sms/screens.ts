import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_SMSMarketing as Route } from './routes';

export const RouterStackScreen_SMSMarketing: RouterStackScreenItem[] = [
  {
    name: Route.smsMarketing,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '短信营销' },
  },
  {
    name: Route.SmsMarketingPay,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '充值' },
  },
  {
    name: Route.SmsMarketingSelectPerson,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择' },
  },
  {
    name: Route.SmsTemplates,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '短信模版' },
  },
  {
    name: Route.SmsDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '短信详情' },
  },
  {
    name: Route.SMSFeedback,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '意见反馈' },
  },
  {
    name: Route.ChooseSmsPeople,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择人员' },
  },
];
