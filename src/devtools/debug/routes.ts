import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_TestDebug = {
  PreviewMode: 'PreviewMode',
  NativeAPIDemo: 'NativeAPIDemo',
  PublicToolDemo: 'PublicToolDemo',
  TestCustomView: 'TestCustomView',
} as const;

export const HTTP_TestDebug = {} as const;

export const URLConfig_TestDebug: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    PreviewMode: undefined;
    NativeAPIDemo: undefined;
    PublicToolDemo: undefined;
    TestCustomView: undefined;
  }
}
