import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_LegalAdvice = {
  LegalAdvice: 'LegalAdvice',
  LegalAdviceRecordList: 'LegalAdviceRecordList',
} as const;

export const HTTP_LegalAdvice = {} as const;

export const URLConfig_LegalAdvice: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    LegalAdvice: undefined;
    LegalAdviceRecordList: undefined;
  }
}
