export const TRouterNameEnum_BossClassroom = {
  CommercialCollege: 'CommercialCollege',
  MyClass: 'MyClass',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    CommercialCollege: undefined;
    MyClass: undefined;
  }
}
