import type { Id, Sent } from '../services/request/sent';
import type { CollectionAccount, ShopRecord } from './records';
import type { EmployeeAddress } from '../shared/address/postalAddress';

export const TRouterNameEnum_Setting = {
  setting: 'setting',
  PersonSetting: 'PersonSetting',
  EditCall: 'EditCall',
  SafeValid: 'SafeValid',
  SetPassword: 'SetPassword',
  AddressEdit: 'AddressEdit',
  CompanySetting: 'CompanySetting',
  ClueLoseShareSwitch: 'ClueLoseShareSwitch',
  FundSetting: 'FundSetting',
  EditFundSetting: 'EditFundSetting',
  AuntLevelAndSalary: 'AuntLevelAndSalary',
  CreditBlackPlan: 'CreditBlackPlan',
  Help: 'Help',
  ShopManagger: 'ShopManagger',
  ShopDetail: 'ShopDetail',
  ResumeTemplate: 'ResumeTemplate',
  SelectCountry: 'SelectCountry',
  moreSettings: 'moreSettings',
  Feedback: 'Feedback',
  ModifyPassword: 'ModifyPassword',
  NewPhone: 'NewPhone',
  helpCenter: 'helpCenter',
} as const;

/** How a worker's résumé looks. Its pictures come with their size in pixels. */
export type ResumeTemplateRecord = Sent<{
  id: Id;
  name: string;
  templatePicVOList: { url: string; width: number; height: number }[];
}>;

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    setting: undefined;
    PersonSetting: undefined;
    EditCall: { name?: string };
    SafeValid: { actDesc: string; phone: string; nextPageName: 'ModifyPassword' | 'NewPhone' };
    SetPassword: undefined;
    AddressEdit: { employeeInfo?: Sent<EmployeeAddress>; callback?: () => void } | undefined;
    CompanySetting: undefined;
    ClueLoseShareSwitch: { state?: number | string };
    FundSetting: undefined;
    AuntLevelAndSalary: undefined;
    CreditBlackPlan: { state?: number | string };
    Help: undefined;
    ShopManagger: undefined;
    /** `shopCode` is the shop's id, for callers without a record. */
    ShopDetail: { shopDetail?: ShopRecord; shopCode?: Id; callback?: () => void };
    ResumeTemplate: { templateId?: Id; callback?: (template: ResumeTemplateRecord) => void };
    EditFundSetting: { title: string; setting: CollectionAccount };
    SelectCountry: { name?: string | null; callback?: (name: string) => void } | undefined;
    moreSettings: undefined;
    Feedback: undefined;
    ModifyPassword: undefined;
    NewPhone: undefined;
    helpCenter: undefined;
  }
}
