import type { CompanyCard } from './api';
import type { Certificates, Registration } from './sign-up/registration';

export const TRouterNameEnum_SystemAccount = {
  Login: 'Login',
  Register: 'Register',
  RegisterResult: 'RegisterResult',
  BindMobile: 'BindMobile',
  ForgetPassword: 'ForgetPassword',
  Qualifications: 'Qualifications',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    Login: undefined;
    Register: undefined;
    RegisterResult: undefined;
    BindMobile: {
      openId: string;
      company?: CompanyCard;
    };
    ForgetPassword: undefined;
    Qualifications: {
      registerInfo: Registration;
      callBack?: () => void;
      /** Gets the papers as they change, so that a step back loses none. */
      keepPapers?: (changed: Partial<Certificates>) => void;
    };
  }
}
