/*
 * Lists the stack screens of the leads area, tying each route name to its component and, where
 * given, to a title and the route parameters named for it. The names come from the shared route
 * table, so a new screen needs an entry there, its parameter type and a row here.
 */
import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
import { AddClueRemind } from './detail/AddClueRemind';
import { AddFollowRecord } from './follow/AddFollowRecord';
import { ChooseClue } from './search/ChooseClue';
import { ClueAdd } from './form/ClueAdd';
import { ClueDetails } from './detail/ClueDetails';
import { ClueFilter } from './filter/ClueFilter';
import { ClueLabel } from './labels/ClueLabel';
import { ClueManageAuntSelect } from './match/ClueManageAuntSelect';
import { ClueManageReceiptAdd } from './detail/ClueManageReceiptAdd';
import { ClueRecord } from './detail/ClueRecord';
import { MangerLabel } from './labels/MangerLabel';
import { SearchClue } from './search/SearchClue';
import { ClueSelectNativePlace } from './places/ClueSelectNativePlace';
import { TRouterNameEnum_ClueManage as Route } from './routes';

/**
 * Each component is passed inside a function, so its binding is read when that function is called
 * and not while this list is built. The parameter names match the fields declared for the route; a
 * dotted one such as clueDetail.id points into a record. The table's cluemanage has no row, being
 * a tab. SearchClue has no title, and ChooseClue replaces its own once it is mounted.
 */
export const RouterStackScreen_ClueManage: RouterStackScreenItem[] = [
  screen(Route.ClueAdd, () => ClueAdd, '添加客户', ['clueId', 'visitOpenId']),
  screen(Route.ClueDetails, () => ClueDetails, '线索详情', ['clueId']),
  screen(Route.SearchClue, () => SearchClue),
  screen(Route.ClueLabel, () => ClueLabel, '添加标签', ['objectId', 'operationType']),
  screen(Route.ClueManageAuntSelect, () => ClueManageAuntSelect, '匹配家政员'),
  screen(Route.ClueManageReceiptAdd, () => ClueManageReceiptAdd, '添加收支', [
    'clueId',
    'operationType',
  ]),
  screen(Route.ClueFilter, () => ClueFilter, '筛选'),
  screen(Route.ClueSelectNativePlace, () => ClueSelectNativePlace, '全部省份'),
  screen(Route.MangerLabel, () => MangerLabel, '管理标签', ['labelType']),
  screen(Route.ClueRecord, () => ClueRecord, '客户资料修改记录', ['clueId']),
  screen(Route.ChooseClue, () => ChooseClue, '选择订单'),
  screen(Route.AddFollowRecord, () => AddFollowRecord, '增加跟进记录', ['clueDetail.id']),
  screen(Route.AddClueRemind, () => AddClueRemind, '添加提醒', ['clueDetail.id']),
];
