/**
 * Gives the four debug screens their route names and, by merging into RouteParams, types each as
 * taking no parameters.
 */
export const TRouterNameEnum_TestDebug = {
  PreviewMode: 'PreviewMode',
  NativeAPIDemo: 'NativeAPIDemo',
  PublicToolDemo: 'PublicToolDemo',
  TestCustomView: 'TestCustomView',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    PreviewMode: undefined;
    NativeAPIDemo: undefined;
    PublicToolDemo: undefined;
    TestCustomView: undefined;
  }
}
