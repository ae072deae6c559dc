import { getAuntCallName } from '../services/auntCallName';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { AuntFilter } from './choosers/AuntFilter';
import { AuntFilterNew } from './choosers/AuntFilterNew';
import { AuntFilterResult } from './choosers/AuntFilterResult';
import { ChooseAunt } from './choosers/ChooseAunt';
import { ChooseNation } from './choosers/ChooseNation';
import { SelectNation } from './choosers/SelectNation';
import { SelectNativePlace } from './choosers/SelectNativePlace';
import { AuntChangeContent } from './detail/AuntChangeContent';
import { AuntChangeHistory } from './detail/AuntChangeHistory';
import { AuntDetail } from './detail/AuntDetail';
import { CapitalContract } from './detail/CapitalContract';
import { AuntEvaluate } from './evaluations/AuntEvaluate';
import { AuntEvaluateList } from './evaluations/AuntEvaluateList';
import { AuntSearch } from './list/AuntSearch';
import { AddBankCard } from './money/AddBankCard';
import { AuntReceiptAdd } from './money/AuntReceiptAdd';
import { CapitalRecord } from './money/CapitalRecord';
import { TRouterNameEnum_AuntManage as Route } from './routes';
import { AuntCard } from './share/AuntCard';
import { AddCareer } from './wizard/AddCareer';
import { AddFamilyMember } from './wizard/AddFamilyMember';
import { AuntEdit } from './wizard/AuntEdit';

export const RouterStackScreen_AuntManage: RouterStackScreenItem[] = [
  {
    name: Route.AuntDetail,
    get component() {
      return AuntDetail;
    },
    options: { title: '简历' },
  },
  {
    name: Route.AuntEdit,
    get component() {
      return AuntEdit;
    },
    options: { title: `新增${getAuntCallName()}` },
  },
  {
    name: Route.AddCareer,
    get component() {
      return AddCareer;
    },
    options: { title: '添加工作经历' },
  },
  {
    name: Route.AddFamilyMember,
    get component() {
      return AddFamilyMember;
    },
    options: { title: '添加家庭成员' },
  },
  {
    name: Route.AuntSearch,
    get component() {
      return AuntSearch;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.AuntCard,
    get component() {
      return AuntCard;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.AuntEvaluate,
    get component() {
      return AuntEvaluate;
    },
    options: { title: '添加老师备注' },
  },
  {
    name: Route.AuntEvaluateList,
    get component() {
      return AuntEvaluateList;
    },
    options: { title: '评价列表' },
  },
  {
    name: Route.AuntChangeHistory,
    get component() {
      return AuntChangeHistory;
    },
    options: { title: '简历修改记录' },
  },
  {
    name: Route.AuntChangeContent,
    get component() {
      return AuntChangeContent;
    },
    options: { title: '简历更新内容' },
  },
  {
    name: Route.CapitalContract,
    get component() {
      return CapitalContract;
    },
    options: { title: '资金合同' },
  },
  {
    name: Route.AddBankCard,
    get component() {
      return AddBankCard;
    },
    options: { title: '添加银行卡' },
  },
  {
    name: Route.CapitalRecord,
    get component() {
      return CapitalRecord;
    },
    options: { title: '资金记录' },
  },
  {
    name: Route.AuntReceiptAdd,
    get component() {
      return AuntReceiptAdd;
    },
    options: { title: '收钱' },
  },
  {
    name: Route.AuntFilter,
    get component() {
      return AuntFilter;
    },
    options: { title: '更多筛选' },
  },
  {
    name: Route.AuntFilterNew,
    get component() {
      return AuntFilterNew;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.AuntFilterResult,
    get component() {
      return AuntFilterResult;
    },
    options: { title: '筛选结果' },
  },
  {
    name: Route.ChooseAunt,
    get component() {
      return ChooseAunt;
    },
    options: { title: '选择家政员' },
  },
  {
    name: Route.ChooseNation_D,
    get component() {
      return ChooseNation;
    },
    options: { title: '民族' },
  },
  {
    name: Route.SelectNation,
    get component() {
      return SelectNation;
    },
    options: { title: '民族列表' },
  },
  {
    name: Route.SelectNativePlace,
    get component() {
      return SelectNativePlace;
    },
    options: { title: '籍贯' },
  },
];
