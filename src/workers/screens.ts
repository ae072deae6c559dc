import { getAuntCallName } from '../services/login/auntCallName';
import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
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
  screen(Route.AuntDetail, () => AuntDetail, '简历', ['id']),
  screen(Route.AuntEdit, () => AuntEdit, `新增${getAuntCallName()}`, ['id', 'type', 'phone']),
  screen(Route.AddCareer, () => AddCareer, '添加工作经历', ['type', 'index']),
  screen(Route.AddFamilyMember, () => AddFamilyMember, '添加家庭成员', ['index']),
  screen(Route.AuntSearch, () => AuntSearch),
  screen(Route.AuntCard, () => AuntCard, undefined, ['id']),
  screen(Route.AuntEvaluate, () => AuntEvaluate, '添加老师备注', ['auntId']),
  screen(Route.AuntEvaluateList, () => AuntEvaluateList, '评价列表', ['auntId']),
  screen(Route.AuntChangeHistory, () => AuntChangeHistory, '简历修改记录', ['id']),
  screen(Route.AuntChangeContent, () => AuntChangeContent, '简历更新内容', ['id']),
  screen(Route.CapitalContract, () => CapitalContract, '资金合同', ['auntId']),
  screen(Route.AddBankCard, () => AddBankCard, '添加银行卡', ['auntId']),
  screen(Route.CapitalRecord, () => CapitalRecord, '资金记录', ['auntId']),
  screen(Route.AuntReceiptAdd, () => AuntReceiptAdd, '收钱', ['auntId', 'type']),
  screen(Route.AuntFilter, () => AuntFilter, '更多筛选'),
  screen(Route.AuntFilterNew, () => AuntFilterNew, '筛选'),
  screen(Route.AuntFilterResult, () => AuntFilterResult, '筛选结果'),
  screen(Route.ChooseAunt, () => ChooseAunt, '选择家政员', []),
  screen(Route.ChooseNation_D, () => ChooseNation, '民族'),
  screen(Route.SelectNation, () => SelectNation, '民族列表'),
  screen(Route.SelectNativePlace, () => SelectNativePlace, '籍贯'),
];
