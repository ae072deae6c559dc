import type { Id } from '../services/request/sent';
import { keysOf, urlRow } from '../services/urlTable';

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

export const URLConfig_App = [
  urlRow('queryLabelList', '/b/shoplibrary/queryPageList', '查询标签列表(客户、家政员、学员跟进)'),
  urlRow('addLabel', '/b/shoplibrary/add', '添加标签(客户、家政员、学员跟进)'),
  urlRow('deleteLabel', '/b/shoplibrary/delete', '删除标签(客户、家政员、学员跟进)'),
];

export const HTTP_App = keysOf(URLConfig_App);

declare module '../services/routeGroup' {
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
