export const TRouterNameEnum_SmallSchool = {
  SmallSchool: 'SmallSchool',
  ClassConfig: 'ClassConfig',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    SmallSchool: undefined;
    ClassConfig: undefined;
  }
}
