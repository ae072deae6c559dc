/*
 * Lists the six sample screens, tying each route name to its component and its title. The names
 * come from the route table beside it, so a renamed route is caught by the type checker here.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ListPageDefaultList } from './ListPageDefaultList';
import { ListPageFiexdHeader } from './ListPageFiexdHeader';
import { ListPageNormal } from './ListPageNormal';
import { MulitTabPageDemo } from './MulitTabPageDemo';
import { NormalPage } from './NormalPage';
import { SimpleListPageDefaultList } from './SimpleListPageDefaultList';
import { TRouterNameEnum_Sample as Route } from './routes';

/**
 * Each component stands behind a function, which is called only when the component is wanted.
 */
export const RouterStackScreen_Sample: RouterStackScreenItem[] = [
  screen(Route.NormalPage, () => NormalPage, '示例页面'),
  screen(Route.MulitTabPageDemo, () => MulitTabPageDemo, '多Tab页签示例页面'),
  screen(Route.ListPageDefaultList, () => ListPageDefaultList, '列表页面-DefaultList'),
  screen(Route.ListPageFiexdHeader, () => ListPageFiexdHeader, '列表页面-固定头部'),
  screen(Route.ListPageNormal, () => ListPageNormal, '列表页面-普通'),
  screen(
    Route.SimpleListPageDefaultList,
    () => SimpleListPageDefaultList,
    '简单列表页面-DefaultList',
  ),
];
