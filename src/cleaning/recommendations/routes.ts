/**
 * Names the route of the distribution screen, which takes no parameters.
 */
export const TRouterNameEnum_CleaningDistribution = {
  CleaningDistribution: 'CleaningDistribution',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    CleaningDistribution: undefined;
  }
}
