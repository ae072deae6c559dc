import { PlaceholderScreen } from '../kit/PlaceholderScreen';
import { getAuntCallName } from '../services/auntCallName';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { TRouterNameEnum_AuntManage as Route } from './routes';

export const RouterStackScreen_AuntManage: RouterStackScreenItem[] = [
  {
    name: Route.AuntDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '简历' },
  },
  {
    name: Route.AuntEdit,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: `新增${getAuntCallName()}` },
  },
  {
    name: Route.AddCareer,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加工作经历' },
  },
  {
    name: Route.AddFamilyMember,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加家庭成员' },
  },
  {
    name: Route.AuntSearch,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.AuntCard,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.AuntEvaluate,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加老师备注' },
  },
  {
    name: Route.AuntEvaluateList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '评价列表' },
  },
  {
    name: Route.AuntChangeHistory,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '简历修改记录' },
  },
  {
    name: Route.AuntChangeContent,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '简历更新内容' },
  },
  {
    name: Route.CapitalContract,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '资金合同' },
  },
  {
    name: Route.AddBankCard,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加银行卡' },
  },
  {
    name: Route.CapitalRecord,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '资金记录' },
  },
  {
    name: Route.AuntReceiptAdd,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '收钱' },
  },
  {
    name: Route.AuntFilter,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '更多筛选' },
  },
  {
    name: Route.AuntFilterNew,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.AuntFilterResult,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '筛选结果' },
  },
  {
    name: Route.ChooseAunt,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择家政员' },
  },
  {
    name: Route.ChooseNation_D,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '民族' },
  },
  {
    name: Route.SelectNation,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '民族列表' },
  },
  {
    name: Route.SelectNativePlace,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '籍贯' },
  },
];
