import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ChooseSmsPeople } from './ChooseSmsPeople';
import { SMSFeedback } from './SMSFeedback';
import { SmsDetail } from './SmsDetail';
import { SmsMarketing } from './SmsMarketing';
import { SmsMarketingPay } from './SmsMarketingPay';
import { SmsMarketingSelectPerson } from './SmsMarketingSelectPerson';
import { SmsTemplates } from './SmsTemplates';
import { TRouterNameEnum_SMSMarketing as Route } from './routes';

export const RouterStackScreen_SMSMarketing: RouterStackScreenItem[] = [
  screen(Route.smsMarketing, () => SmsMarketing, '短信营销'),
  screen(Route.SmsMarketingPay, () => SmsMarketingPay, '充值'),
  screen(Route.SmsMarketingSelectPerson, () => SmsMarketingSelectPerson, '选择', ['typeInfo.id']),
  screen(Route.SmsTemplates, () => SmsTemplates, '短信模版', ['typeId', 'userType']),
  screen(Route.SmsDetail, () => SmsDetail, '短信详情', ['flowId']),
  screen(Route.SMSFeedback, () => SMSFeedback, '意见反馈'),
  screen(Route.ChooseSmsPeople, () => ChooseSmsPeople, '选择人员', ['typeId']),
];
