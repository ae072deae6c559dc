import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Recruitment = {
  wantedCol: 'wantedCol',
  BatchRecruitment: 'BatchRecruitment',
} as const;

export const HTTP_Recruitment = {} as const;

export const URLConfig_Recruitment: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    wantedCol: undefined;
    BatchRecruitment: { refresh?: () => void } | undefined;
  }
}
