import { PlaceholderScreen } from '../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { ClueSelectNativePlace } from './places/ClueSelectNativePlace';
import { TRouterNameEnum_ClueManage as Route } from './routes';

export const RouterStackScreen_ClueManage: RouterStackScreenItem[] = [
  {
    name: Route.ClueAdd,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加客户' },
  },
  {
    name: Route.ClueDetails,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '线索详情' },
  },
  {
    name: Route.SearchClue,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.ClueLabel,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加标签' },
  },
  {
    name: Route.ClueManageAuntSelect,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '匹配家政员' },
  },
  {
    name: Route.ClueManageReceiptAdd,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加收支' },
  },
  {
    name: Route.ClueFilter,
    get component() {
      return PlaceholderScreen;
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
      return PlaceholderScreen;
    },
    options: { title: '管理标签' },
  },
  {
    name: Route.ClueRecord,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '客户资料修改记录' },
  },
  {
    name: Route.ChooseClue,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择订单' },
  },
  {
    name: Route.AddFollowRecord,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '增加跟进记录' },
  },
  {
    name: Route.AddClueRemind,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加提醒' },
  },
];
