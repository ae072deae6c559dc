import { appConfig } from '../../config/appConfig';
import { myCompany } from '../../services/session';
import { encrypt } from '../../services/encrypt';
import type { LoginInfo } from '../../services/loginStorage';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { Registration, ReviewStep } from './sign-up/registration';

/*
 * None of these has a login yet. Those that are asked with `true` show the
 * client's indicator and their failure by themselves.
 */

export type CompanyCard = Sent<{ logoUrl: string; name: string; slogan: string }>;

/** The company that the app was built for. */
export const queryCompany = () =>
  request.postNotToken<CompanyCard | null>('/b/company/queryById', { id: myCompany() });

const EMPLOYEE = 3;

export const logInByPassword = (loginName: string, password: string, companyId: string) =>
  request.postNotToken<LoginInfo | null>(asQuery('/core/oauth/nameLogin'), {
    companyId,
    keyId: appConfig.keyId,
    userType: EMPLOYEE,
    loginName,
    loginPassword: encrypt(password),
  });

export const logInByCode = (phone: string, verifychkcode: string, openId?: string) =>
  request.postNotToken<LoginInfo | null>(asQuery('/core/oauth/phoneLogin'), {
    companyId: myCompany(),
    ...(openId && { openId }),
    phone,
    userType: EMPLOYEE,
    verifychkcode,
  });

export const resetPassword = (phone: string, chkcode: string, loginPsw: string) =>
  request.postNotToken('/core/customerregisterinfo/resetPwd', { chkcode, loginPsw, phone });

const signUp = <Answer>(operation: string, body: object) =>
  request.postNotToken<Answer>(`/core/customerregisterinfo/${operation}`, body);

export const queryRegistration = (id: string) => signUp<Registration | null>('query', { id });

export const submitRegistration = (record: Registration) =>
  signUp<{ id?: Id | null } | null>('registerSubmit', record);

/** Changes the registration, or hands in its papers. */
export const submitPapers = (record: Registration & { id: string | null }) =>
  signUp('certificateSubmit', record);

export const queryReview = (id: string) =>
  signUp<ReviewStep[] | null>('queryLogListByRegisterId', { id });

export const readLicense = (businessLicenseUrl: string) =>
  request.getNotToken<Sent<{ creditCode: string }> | null>('/core/idcard/getBusinessLicenseByPic', {
    businessLicenseUrl,
  });

export const readIdCardPhoto = (idcardFaceUrl: string) =>
  request.getNotToken<Sent<{ name: string; cardNo: string }> | null>(
    '/core/idcard/getIdCardInfoByPic',
    { idcardFaceUrl },
    true,
  );
