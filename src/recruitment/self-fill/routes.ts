import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_IndependentDemand = {
  IndependentDemand: 'IndependentDemand',
  InviteClueDetail: 'InviteClueDetail',
} as const;

export const HTTP_IndependentDemand = {} as const;

export const URLConfig_IndependentDemand: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    IndependentDemand: undefined;
    InviteClueDetail: undefined;
  }
}
