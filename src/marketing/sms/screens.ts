import type { RouterStackScreenItem } from '../../services/routeGroup';
import { ChooseSmsPeople } from './ChooseSmsPeople';
import { SMSFeedback } from './SMSFeedback';
import { SmsDetail } from './SmsDetail';
import { SmsMarketing } from './SmsMarketing';
import { SmsMarketingPay } from './SmsMarketingPay';
import { SmsMarketingSelectPerson } from './SmsMarketingSelectPerson';
import { SmsTemplates } from './SmsTemplates';
import { TRouterNameEnum_SMSMarketing as Route } from './routes';

export const RouterStackScreen_SMSMarketing: RouterStackScreenItem[] = [
  {
    name: Route.smsMarketing,
    get component() {
      return SmsMarketing;
    },
    options: { title: '短信营销' },
  },
  {
    name: Route.SmsMarketingPay,
    get component() {
      return SmsMarketingPay;
    },
    options: { title: '充值' },
  },
  {
    name: Route.SmsMarketingSelectPerson,
    get component() {
      return SmsMarketingSelectPerson;
    },
    options: { title: '选择' },
  },
  {
    name: Route.SmsTemplates,
    get component() {
      return SmsTemplates;
    },
    options: { title: '短信模版' },
  },
  {
    name: Route.SmsDetail,
    get component() {
      return SmsDetail;
    },
    options: { title: '短信详情' },
  },
  {
    name: Route.SMSFeedback,
    get component() {
      return SMSFeedback;
    },
    options: { title: '意见反馈' },
  },
  {
    name: Route.ChooseSmsPeople,
    get component() {
      return ChooseSmsPeople;
    },
    options: { title: '选择人员' },
  },
];
