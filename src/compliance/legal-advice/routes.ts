/**
 * Names the two legal-advice routes and adds them to RouteParams, where undefined means that they
 * take no parameters.
 */
export const TRouterNameEnum_LegalAdvice = {
  LegalAdvice: 'LegalAdvice',
  LegalAdviceRecordList: 'LegalAdviceRecordList',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    LegalAdvice: undefined;
    LegalAdviceRecordList: undefined;
  }
}
