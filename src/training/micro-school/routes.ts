import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_SmallSchool = {
  SmallSchool: 'SmallSchool',
  ClassConfig: 'ClassConfig',
} as const;

export const HTTP_SmallSchool = {} as const;

export const URLConfig_SmallSchool: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    SmallSchool: undefined;
    ClassConfig: undefined;
  }
}
