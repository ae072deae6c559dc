import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_TestDebug as Route } from './routes';

export const RouterStackScreen_TestDebug: RouterStackScreenItem[] = [
  {
    name: Route.PreviewMode,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '预显示模式' },
  },
  {
    name: Route.NativeAPIDemo,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '原生API测试' },
  },
  {
    name: Route.PublicToolDemo,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '通用工具测试' },
  },
  {
    name: Route.TestCustomView,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '测试自定义View' },
  },
];
