import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Sample as Route } from './routes';

export const RouterStackScreen_Sample: RouterStackScreenItem[] = [
  {
    name: Route.NormalPage,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '示例页面' },
  },
  {
    name: Route.MulitTabPageDemo,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '多Tab页签示例页面' },
  },
  {
    name: Route.ListPageDefaultList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '列表页面-DefaultList' },
  },
  {
    name: Route.ListPageFiexdHeader,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '列表页面-固定头部' },
  },
  {
    name: Route.ListPageNormal,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '列表页面-普通' },
  },
  {
    name: Route.SimpleListPageDefaultList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '简单列表页面-DefaultList' },
  },
];
