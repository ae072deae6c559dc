import { appConfig } from '../../../services/config/appConfig';
import { encrypt } from '../../../services/encrypt';
import type { LoginInfo } from '../../../services/loginStorage';
import { request } from '../../../services/request/request';

const EMPLOYEE = 3;

export async function logInByPassword(
  loginName: string,
  password: string,
  companyId: string,
): Promise<LoginInfo> {
  return request.postNotToken('/core/oauth/nameLogin', {
    companyId,
    keyId: appConfig.keyId,
    userType: EMPLOYEE,
    loginName,
    loginPassword: encrypt(password),
  });
}

export const logInByCode = (phone: string, verifychkcode: string): Promise<LoginInfo> =>
  request.postNotToken('/core/oauth/phoneLogin', {
    companyId: appConfig.companyId,
    phone,
    userType: EMPLOYEE,
    verifychkcode,
  });
