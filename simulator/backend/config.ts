import { stored } from './database';
import { withoutEnvelope, withoutLogin, type Handlers } from './handlers';

/** Settings of the company that several features read or change. */
export const companySettings = stored(() => ({
  auntCallName: '家政员',
  auntInviteToggle: 1,
  auntInviteReward: 5000,
  /** Online refunds on, paid back by the company itself with its certificate. */
  refundToggle: 1,
  isPlatform: 0,
  payCertUrl: 'sim://picture/sample/certificate.png',
}));

export const config: Handlers = {
  '/core/systemconfig/auntCallName': ({ db }) => ({ value: companySettings(db).auntCallName }),
  '/core/systemconfig/wantedColumnToggle': () => ({ value: 0 }),
  '/b/globalconfig/query': ({ db }) => companySettings(db),
  '/crm/globalconfig/query': ({ db }) => companySettings(db),
  '/b/wechatconf/queryCustomerWechatConf': () => ({
    appId: 'wx-sample-customers',
    originalId: 'gh_sample_customers',
  }),

  /** The version that the store reviews; the sample hosts run another one. */
  'platform:/api/ios_review_version/27': withoutEnvelope(
    withoutLogin(() => ({ status: 0, data: { version: '99.0.0' } })),
  ),
};
