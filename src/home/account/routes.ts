import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_SystemAccount = {
  Login: 'Login',
  Register: 'Register',
  RegisterResult: 'RegisterResult',
  BindMobile: 'BindMobile',
  ForgetPassword: 'ForgetPassword',
  Qualifications: 'Qualifications',
} as const;

export const HTTP_SystemAccount = {} as const;

export const URLConfig_SystemAccount: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    Login: undefined;
    Register: undefined;
    RegisterResult: undefined;
    BindMobile: {
      openId: string;
      company?: { logoUrl?: string; name?: string; slogan?: string };
    };
    ForgetPassword: undefined;
    Qualifications: {
      registerInfo: Record<string, unknown>;
      callBack?: () => void;
      /** Gets the papers as they change, so that a step back loses none. */
      keepPapers?: (papers: object) => void;
    };
  }
}
