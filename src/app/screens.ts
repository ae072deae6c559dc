import { ComponentGallery } from '../devtools/debug/gallery/ComponentGallery';
import { TestCode } from '../devtools/debug/TestCode';
import { TestDebug } from '../devtools/debug/TestDebug';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { EmptyApp } from './EmptyApp';
import { EmptyPageHint } from './EmptyPageHint';
import { InvalidLoginCredentials } from './InvalidLoginCredentials';
import { TRouterNameEnum_App as Route } from './routes';
import { SingleImagePreview } from './webview/SingleImagePreview';
import { Webview } from './webview/Webview';

export const RouterStackScreen_App: RouterStackScreenItem[] = [
  {
    name: Route.TestDebug,
    get component() {
      return TestDebug;
    },
    options: { title: '测试页面' },
  },
  {
    name: Route.TestCode,
    get component() {
      return TestCode;
    },
    options: { title: '测试代码页面' },
  },
  {
    name: Route.EmptyApp,
    get component() {
      return EmptyApp;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.InvalidLoginCredentials,
    get component() {
      return InvalidLoginCredentials;
    },
    options: { title: '登录凭证失效' },
  },
  {
    name: Route.TestModule,
    get component() {
      return ComponentGallery;
    },
    options: { title: '公共组件' },
  },
  {
    name: Route.EmptyPageHint,
    get component() {
      return EmptyPageHint;
    },
    options: { title: '空页面提示' },
  },
  {
    name: Route.Webview,
    get component() {
      return Webview;
    },
    options: { title: '网页浏览' },
  },
  {
    name: Route.SingleImagePreview,
    get component() {
      return SingleImagePreview;
    },
    options: { title: '图片浏览' },
  },
];
