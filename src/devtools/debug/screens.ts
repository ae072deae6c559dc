/*
 * Lists the four debug screens, each with its route name, component and title. Components are
 * handed over behind functions, so building the array does not read them.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { NativeAPIDemo } from './NativeAPIDemo';
import { PreviewMode } from './PreviewMode';
import { PublicToolDemo } from './PublicToolDemo';
import { TestCustomView } from './TestCustomView';
import { TRouterNameEnum_TestDebug as Route } from './routes';

export const RouterStackScreen_TestDebug: RouterStackScreenItem[] = [
  screen(Route.PreviewMode, () => PreviewMode, '预显示模式'),
  screen(Route.NativeAPIDemo, () => NativeAPIDemo, '原生API测试'),
  screen(Route.PublicToolDemo, () => PublicToolDemo, '通用工具测试'),
  screen(Route.TestCustomView, () => TestCustomView, '测试自定义View'),
];
