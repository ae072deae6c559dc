import type { URLConfigEntry } from '../../services/routeGroup';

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

export const HTTP_CommerceMinistry = {} as const;

export const URLConfig_CommerceMinistry: URLConfigEntry[] = [];

/** The company's onboarding record. */
export interface MinistryBusinessInfo {
  /** 1 once the company's ministry account is synced. */
  businessState?: number;
  /** 0 while the company has no application on the platform, 1 once it is created. */
  businessAppState?: number;
  phone?: string;
  companyName?: string;
  creditCode?: string;
  legalName?: string;
  legalIdcard?: string;
  email?: string;
  successReportCount?: number;
  waitingReportCount?: number;
  unReportCount?: number;
  failureReportCount?: number;
  obtainCreditCount?: number;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    commerceMinistry: undefined;
    RegisterBusiness: { businessInfo: MinistryBusinessInfo };
    BindBusiness: undefined;
    WatchBusinessAccount: undefined;
    ModifyBusiness: { businessInfo: MinistryBusinessInfo };
    CreateApp: undefined;
    /** `resultKey` names the ministry's task whose result is awaited. */
    CreditResult: { resultKey: string };
    BusinessResult: { resultKey: string };
    ChangeBusinessAccount: { accountData: { businessUsername: string } };
    CreateResult: { resultKey: string };
    CommerceMinistryAuntList: undefined;
  }
}
