import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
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

export const RouterStackScreen_ClueManage: RouterStackScreenItem[] = [
  {
    name: Route.ClueAdd,
    get component() {
      return ClueAdd;
    },
    options: { title: '添加客户' },
  },
  {
    name: Route.ClueDetails,
    get component() {
      return ClueDetails;
    },
    options: { title: '线索详情' },
  },
  {
    name: Route.SearchClue,
    get component() {
      return SearchClue;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.ClueLabel,
    get component() {
      return ClueLabel;
    },
    options: { title: '添加标签' },
  },
  {
    name: Route.ClueManageAuntSelect,
    get component() {
      return ClueManageAuntSelect;
    },
    options: { title: '匹配家政员' },
  },
  {
    name: Route.ClueManageReceiptAdd,
    get component() {
      return ClueManageReceiptAdd;
    },
    options: { title: '添加收支' },
  },
  {
    name: Route.ClueFilter,
    get component() {
      return ClueFilter;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.ClueSelectNativePlace,
    get component() {
      return ClueSelectNativePlace;
    },
    options: { title: '全部省份' },
  },
  {
    name: Route.MangerLabel,
    get component() {
      return MangerLabel;
    },
    options: { title: '管理标签' },
  },
  {
    name: Route.ClueRecord,
    get component() {
      return ClueRecord;
    },
    options: { title: '客户资料修改记录' },
  },
  {
    name: Route.ChooseClue,
    get component() {
      return ChooseClue;
    },
    options: { title: '选择订单' },
  },
  {
    name: Route.AddFollowRecord,
    get component() {
      return AddFollowRecord;
    },
    options: { title: '增加跟进记录' },
  },
  {
    name: Route.AddClueRemind,
    get component() {
      return AddClueRemind;
    },
    options: { title: '添加提醒' },
  },
];
