import type { RouterStackScreenItem } from '../../services/routeGroup';
import { NativeAPIDemo } from './NativeAPIDemo';
import { PreviewMode } from './PreviewMode';
import { PublicToolDemo } from './PublicToolDemo';
import { TestCustomView } from './TestCustomView';
import { TRouterNameEnum_TestDebug as Route } from './routes';

export const RouterStackScreen_TestDebug: RouterStackScreenItem[] = [
  {
    name: Route.PreviewMode,
    get component() {
      return PreviewMode;
    },
    options: { title: '预显示模式' },
  },
  {
    name: Route.NativeAPIDemo,
    get component() {
      return NativeAPIDemo;
    },
    options: { title: '原生API测试' },
  },
  {
    name: Route.PublicToolDemo,
    get component() {
      return PublicToolDemo;
    },
    options: { title: '通用工具测试' },
  },
  {
    name: Route.TestCustomView,
    get component() {
      return TestCustomView;
    },
    options: { title: '测试自定义View' },
  },
];
