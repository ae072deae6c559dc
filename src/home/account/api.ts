/*
 * Holds the requests of the account screens: login by password or code, password reset, company
 * registration with its papers and review, and reading data from photographed documents. Each sets
 * needsLogin to false, as its caller may have no session. Many answers are typed as possibly null,
 * and the callers have to deal with that.
 */
import { appConfig } from '../../config/appConfig';
import { myCompany } from '../../services/login/session';
import { encrypt } from '../../services/values/encrypt';
import type { LoginInfo } from '../../services/login/loginStorage';
import { ask, change, set, tell } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { Registration, ReviewStep } from './sign-up/registration';

/*
 * None of these has a login yet. Those that are asked with `true` show the
 * client's indicator and their failure by themselves.
 */

export type CompanyCard = Sent<{ logoUrl: string; name: string; slogan: string }>;

/** The company that the app was built for. */
export const queryCompany = () =>
  ask<CompanyCard | null>('/b/company/queryById', { id: myCompany() }, { needsLogin: false });

/**
 * Both logins send this as their userType.
 */
const EMPLOYEE = 3;

/**
 * The company is passed in here, unlike in the login by code, which takes the app's own. The
 * password is encrypted before it enters the body.
 */
export const logInByPassword = (loginName: string, password: string, companyId: string) =>
  tell<LoginInfo | null>(
    '/core/oauth/nameLogin',
    {
      companyId,
      keyId: appConfig.keyId,
      userType: EMPLOYEE,
      loginName,
      loginPassword: encrypt(password),
    },
    { needsLogin: false },
  );

/**
 * Without an openId the spread adds nothing, so the body has no such key at all. With one, the
 * same request also carries it. The answer may be null, which checkLogin turns into a failure.
 */
export const logInByCode = (phone: string, verifychkcode: string, openId?: string) =>
  tell<LoginInfo | null>(
    '/core/oauth/phoneLogin',
    {
      companyId: myCompany(),
      ...(openId && { openId }),
      phone,
      userType: EMPLOYEE,
      verifychkcode,
    },
    { needsLogin: false },
  );

/**
 * All three arguments are strings, so the type checker does not notice a wrong order: phone, code,
 * new password.
 */
export const resetPassword = (phone: string, chkcode: string, loginPsw: string) =>
  set('/core/customerregisterinfo/resetPwd', { chkcode, loginPsw, phone }, { needsLogin: false });

export const queryRegistration = (id: string) =>
  ask<Registration | null>('/core/customerregisterinfo/query', { id }, { needsLogin: false });

/**
 * The id may be missing from the answer, or the whole answer may be null; test it before using it
 * for a later query.
 */
export const submitRegistration = (record: Registration) =>
  change<{ id?: Id | null } | null>('/core/customerregisterinfo/registerSubmit', record, {
    needsLogin: false,
  });

/** Changes the registration, or hands in its papers. */
export const submitPapers = (record: Registration & { id: string | null }) =>
  change('/core/customerregisterinfo/certificateSubmit', record, { needsLogin: false });

/**
 * Takes the registration's id and gives its review steps as a list, or null.
 */
export const queryReview = (id: string) =>
  ask<ReviewStep[] | null>(
    '/core/customerregisterinfo/queryLogListByRegisterId',
    { id },
    { needsLogin: false },
  );

/**
 * Sends the address of the picture, not the picture itself, so it has to be uploaded before.
 */
export const readLicense = (businessLicenseUrl: string) =>
  ask<Sent<{ creditCode: string }> | null>(
    '/core/idcard/getBusinessLicenseByPic',
    {
      businessLicenseUrl,
    },
    { method: 'GET', needsLogin: false },
  );

/**
 * Also works from an uploaded picture's address, but asks for the loading indicator, which
 * readLicense does not.
 */
export const readIdCardPhoto = (idcardFaceUrl: string) =>
  ask<Sent<{ name: string; cardNo: string }> | null>(
    '/core/idcard/getIdCardInfoByPic',
    { idcardFaceUrl },
    { method: 'GET', needsLogin: false, showLoading: true },
  );
