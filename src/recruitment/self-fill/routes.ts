export const TRouterNameEnum_IndependentDemand = {
  IndependentDemand: 'IndependentDemand',
  InviteClueDetail: 'InviteClueDetail',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    IndependentDemand: undefined;
    InviteClueDetail: undefined;
  }
}
