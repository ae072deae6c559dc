import type { RouterStackScreenItem } from '../../services/routeGroup';
import { ListPageDefaultList } from './ListPageDefaultList';
import { ListPageFiexdHeader } from './ListPageFiexdHeader';
import { ListPageNormal } from './ListPageNormal';
import { MulitTabPageDemo } from './MulitTabPageDemo';
import { NormalPage } from './NormalPage';
import { SimpleListPageDefaultList } from './SimpleListPageDefaultList';
import { TRouterNameEnum_Sample as Route } from './routes';

export const RouterStackScreen_Sample: RouterStackScreenItem[] = [
  {
    name: Route.NormalPage,
    get component() {
      return NormalPage;
    },
    options: { title: '示例页面' },
  },
  {
    name: Route.MulitTabPageDemo,
    get component() {
      return MulitTabPageDemo;
    },
    options: { title: '多Tab页签示例页面' },
  },
  {
    name: Route.ListPageDefaultList,
    get component() {
      return ListPageDefaultList;
    },
    options: { title: '列表页面-DefaultList' },
  },
  {
    name: Route.ListPageFiexdHeader,
    get component() {
      return ListPageFiexdHeader;
    },
    options: { title: '列表页面-固定头部' },
  },
  {
    name: Route.ListPageNormal,
    get component() {
      return ListPageNormal;
    },
    options: { title: '列表页面-普通' },
  },
  {
    name: Route.SimpleListPageDefaultList,
    get component() {
      return SimpleListPageDefaultList;
    },
    options: { title: '简单列表页面-DefaultList' },
  },
];
