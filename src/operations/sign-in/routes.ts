export const TRouterNameEnum_SignInCenter = {
  signInCenter: 'signInCenter',
  SignRulerDes: 'SignRulerDes',
  CreditDetails: 'CreditDetails',
  SignCalendar: 'SignCalendar',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    signInCenter: undefined;
    SignRulerDes: undefined;
    CreditDetails: undefined;
    /** "YYYY-MM-DD"; today when absent. */
    SignCalendar: { initDate?: string } | undefined;
  }
}
