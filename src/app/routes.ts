import type { Id } from '../services/request/sent';
import { ROUTE_CURRENT_PAGE } from '../services/navigation/routeGroup';

export const TRouterNameEnum_App = {
  CurrentPage: ROUTE_CURRENT_PAGE,
  TestDebug: 'TestDebug',
  TestCode: 'TestCode',
  EmptyApp: 'EmptyApp',
  InvalidLoginCredentials: 'InvalidLoginCredentials',
  TestModule: 'TestModule',
  Home: 'Home',
  workSpace: 'workSpace',
  androidPreLoadInitPage: 'androidPreLoadInitPage',
  EmptyPageHint: 'EmptyPageHint',
  Webview: 'Webview',
  SingleImagePreview: 'SingleImagePreview',
} as const;

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    TestDebug: undefined;
    TestCode: undefined;
    EmptyApp: undefined;
    InvalidLoginCredentials: undefined;
    TestModule: undefined;
    workSpace: undefined;
    EmptyPageHint: undefined;
    Webview: {
      url: string;
      title?: string;
      /** A `WebViewActionEnum` value; a page without one is a kind of its own. */
      type?: string;
      /** A text of others has led there: the page is told nothing of the login, whatever its host. */
      isForeign?: boolean;
      /** Takes every message that the page posts. */
      onMessageHandle?(navigation: unknown, message: string): void;
    };
    SingleImagePreview: {
      url: string;
      title?: string;
      hiddenShare?: boolean;
      type?: 'adv' | 'img';
      /** The advertisement's id, for the type "adv". */
      id?: Id;
    };
  }
}
