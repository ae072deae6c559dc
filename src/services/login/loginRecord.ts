import { appConfig } from '../../config/appConfig';
import { buildConfig } from '../../config/buildConfig';
import { settings } from '../../config/settings';
import type { Id } from '../request/sent';
import type { EmployeeRecord } from '../staff';

/** The signed-in employee's record, with the login and the company's word for a worker added. */
export type UserInfo = Partial<EmployeeRecord> & { token?: string; auntCallName?: string };

/** The current shop as the back end returns it, with the shop's own app added. */
export interface ShopInfo {
  id?: Id;
  name?: string;
  companyId?: string;
  logoUrl?: string;
  packageName?: string;
  appLogo?: string;
  province?: string | null;
  city?: string | null;
  district?: string | null;
  address?: string | null;
  [field: string]: unknown;
}

export interface Login {
  /** As the `Authorization` header takes it. Empty while nobody is signed in, or only the Android host knows him. */
  token: string;
  userInfo: UserInfo | undefined;
  companyId: string;
  shopCode: Id;
  shopInfo: ShopInfo | undefined;
  /** Whether the shop's new contracts are those of workers. */
  needAuntContract: boolean;
  /** The WeChat apps of the company and the shop; where they have none, those of the deployment. */
  cmpAppId: string;
  cmpUserName: string;
  wxAppId: string;
  /** Instant-messaging account and seen guide, as the device keeps them: nobody reads them here. */
  yxUser: Record<string, unknown> | null | undefined;
  launch: string | null | undefined;
}

export const nobody: Login = {
  token: '',
  userInfo: undefined,
  companyId: appConfig.companyId,
  shopCode: buildConfig.debug ? settings.testUser.shopCode : '',
  shopInfo: undefined,
  needAuntContract: false,
  cmpAppId: appConfig.cmpAppId,
  cmpUserName: appConfig.cmpUserName,
  wxAppId: appConfig.wxAppId,
  yxUser: undefined,
  launch: undefined,
};
