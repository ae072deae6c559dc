import type { MinistryBusinessInfo } from './records';

export const TRouterNameEnum_CommerceMinistry = {
  commerceMinistry: 'commerceMinistry',
  RegisterBusiness: 'RegisterBusiness',
  BindBusiness: 'BindBusiness',
  WatchBusinessAccount: 'WatchBusinessAccount',
  ModifyBusiness: 'ModifyBusiness',
  CreateApp: 'CreateApp',
  CreditResult: 'CreditResult',
  BusinessResult: 'BusinessResult',
  ChangeBusinessAccount: 'ChangeBusinessAccount',
  CreateResult: 'CreateResult',
  CommerceMinistryAuntList: 'CommerceMinistryAuntList',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    commerceMinistry: undefined;
    RegisterBusiness: { businessInfo: MinistryBusinessInfo };
    BindBusiness: undefined;
    WatchBusinessAccount: { businessInfo?: MinistryBusinessInfo } | undefined;
    ModifyBusiness: { businessInfo: MinistryBusinessInfo };
    CreateApp: undefined;
    /** `resultKey` names the ministry's task whose result is awaited. */
    CreditResult: { resultKey: string };
    BusinessResult: { resultKey: string; onFailed?: () => void };
    ChangeBusinessAccount: { accountData: { businessUsername: string } };
    CreateResult: { resultKey: string };
    CommerceMinistryAuntList: undefined;
  }
}
