export const TRouterNameEnum_Recruitment = {
  wantedCol: 'wantedCol',
  BatchRecruitment: 'BatchRecruitment',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    wantedCol: undefined;
    BatchRecruitment: { refresh?: () => void } | undefined;
  }
}
