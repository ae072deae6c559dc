import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Statistics = {
  statistics: 'statistics',
  BusinessStatistics: 'BusinessStatistics',
  TrafficStatistics: 'TrafficStatistics',
} as const;

export const HTTP_Statistics = { queryList: 'queryList' } as const;

export const URLConfig_Statistics: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    /** Index of the tab to show first. */
    statistics: { swithIndex?: number } | undefined;
    BusinessStatistics: undefined;
    TrafficStatistics: undefined;
  }
}
