export const TRouterNameEnum_CleaningDistribution = {
  CleaningDistribution: 'CleaningDistribution',
} as const;

declare module '../../services/routeGroup' {
  interface RouteParams {
    CleaningDistribution: undefined;
  }
}
