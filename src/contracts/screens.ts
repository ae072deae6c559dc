/*
 * Builds the table that ties each contract route name to its component, its title and, for some, a
 * list of parameter names. The names come from the route constant, so the table and the typed
 * parameters speak of the same screens.
 */
import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
import { AddComplaint } from './detail/AddComplaint';
import { ChangeContractState } from './state/ChangeContractState';
import { ContractAdd } from './form/ContractAdd';
import { ContractDetail } from './detail/ContractDetail';
import { ContractFilter } from './list/ContractFilter';
import { ContractHome } from './list/ContractHome';
import { ContractLogList } from './detail/ContractLogList';
import { ContractSignature } from './elec/ContractSignature';
import { ElectronicContactTplPreview } from './elec/ElectronicContactTplPreview';
import { ElectronicCustomContractDetail } from './elec/ElectronicCustomContractDetail';
import { ExchangeAunt } from './state/ExchangeAunt';
import { PaperContactView } from './signing/PaperContactView';
import { SignRealNameContact } from './elec/SignRealNameContact';
import { TRouterNameEnum_ContractManage as Route } from './routes';

/**
 * Each component is wrapped in a function, so its import is read when the function is called and
 * not while the array is being built; an import cycle through one of the screens then does no harm
 * here. The last argument names parameters, and a dot reaches into an object: `contract.id` means
 * the `id` inside `contract`. Titles are no key, since two routes share 合同详情.
 */
export const RouterStackScreen_ContractManage: RouterStackScreenItem[] = [
  screen(Route.contractmanage, () => ContractHome, '合同管理'),
  screen(Route.ContractAdd, () => ContractAdd, '新增合同', [
    'contract.id',
    'clueId',
    'auntId',
    'addType',
  ]),
  screen(Route.ContractDetail, () => ContractDetail, '合同详情', ['id']),
  screen(Route.ContractLogList, () => ContractLogList, '合同日志', ['id']),
  screen(Route.ExchangeAunt, () => ExchangeAunt, '换人', ['contractId']),
  screen(Route.ContractSignature, () => ContractSignature, '手写签名'),
  screen(Route.ElectronicCustomContractDetail, () => ElectronicCustomContractDetail, '合同详情', [
    'lqContractId',
  ]),
  screen(Route.ChangeContractState, () => ChangeContractState, '修改合同状态', [
    'contractId',
    'operationType',
  ]),
  screen(Route.ContractFilter, () => ContractFilter, '筛选'),
  screen(Route.PaperContactView, () => PaperContactView, '纸质合同存档图片', ['id']),
  screen(Route.AddComplaint, () => AddComplaint, '投诉', ['id']),
  screen(Route.ElectronicContactTplPreview, () => ElectronicContactTplPreview, '合同预览', [
    'lqTemplateId',
    'contractId',
  ]),
  screen(Route.SignRealNameContact, () => SignRealNameContact, '签署文件', ['lqContractId']),
];
