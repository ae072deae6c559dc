export const TRouterNameEnum_Recruitment = {
  wantedCol: 'wantedCol',
  BatchRecruitment: 'BatchRecruitment',
} as const;

declare module '../../services/routeGroup' {
  interface RouteParams {
    wantedCol: undefined;
    BatchRecruitment: { refresh?: () => void } | undefined;
  }
}
