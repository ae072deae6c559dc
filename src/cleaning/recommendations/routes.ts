import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_CleaningDistribution = {
  CleaningDistribution: 'CleaningDistribution',
} as const;

export const HTTP_CleaningDistribution = {} as const;

export const URLConfig_CleaningDistribution: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    CleaningDistribution: undefined;
  }
}
