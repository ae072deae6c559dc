/**
 * Names the three statistics screens and, by merging into `RouteParams`, tells typed navigation
 * which parameters each of them takes.
 */
export const TRouterNameEnum_Statistics = {
  statistics: 'statistics',
  BusinessStatistics: 'BusinessStatistics',
  TrafficStatistics: 'TrafficStatistics',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    /** Index of the tab to show first. */
    statistics: { swithIndex?: number } | undefined;
    BusinessStatistics: undefined;
    TrafficStatistics: undefined;
  }
}
