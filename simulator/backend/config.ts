import { sharePlan } from './auntcomment';
import { shops } from './company';
import { stored } from './database';
import { withoutEnvelope, withoutLogin, type Handler, type Handlers } from './handlers';
import { findRow } from './rows';

/** Settings of the company that several features read or change. */
export const companySettings = stored(() => ({
  auntInviteToggle: 1,
  auntInviteReward: 5000,
  /** Online refunds on, paid back by the company itself with its certificate. */
  refundToggle: 1,
  isPlatform: 0,
  payCertUrl: 'sim://picture/sample/certificate.png',
}));

/** What the company's administrators set, by number; the share plan has a store of its own. */
const configItems = stored<Record<number, { value?: string; state?: number }>>(() => ({
  1: { value: 'sim://picture/sample/launch-company.png' },
  2: { state: 1 },
  3: { value: '0' },
  4: { value: '' },
}));

const change =
  (item: number): Handler =>
  ({ db, body }) => {
    configItems(db)[item] = body;
    return null;
  };

export const config: Handlers = {
  '/core/systemconfig/queryCompanyConfig': ({ db }) =>
    Object.entries({ ...configItems(db), 5: sharePlan(db) }).map(([configItem, valueJson]) => ({
      configItem: Number(configItem),
      valueJson,
    })),
  '/core/systemconfig/appLaunchPicture': change(1),
  '/core/systemconfig/invalidCustomerShare': change(2),
  '/core/systemconfig/shareAuntContact': change(3),
  '/core/systemconfig/articleCareLink': change(4),

  '/core/systemconfig/auntCallName': ({ db, user }) => ({
    value: findRow(shops(db), user.shopId).auntCallName,
  }),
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
