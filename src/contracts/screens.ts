import { type RouterStackScreenItem } from '../services/routeGroup';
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

export const RouterStackScreen_ContractManage: RouterStackScreenItem[] = [
  {
    name: Route.contractmanage,
    get component() {
      return ContractHome;
    },
    options: { title: '合同管理' },
  },
  {
    name: Route.ContractAdd,
    get component() {
      return ContractAdd;
    },
    options: { title: '新增合同' },
  },
  {
    name: Route.ContractDetail,
    get component() {
      return ContractDetail;
    },
    options: { title: '合同详情' },
  },
  {
    name: Route.ContractLogList,
    get component() {
      return ContractLogList;
    },
    options: { title: '合同日志' },
  },
  {
    name: Route.ExchangeAunt,
    get component() {
      return ExchangeAunt;
    },
    options: { title: '换人' },
  },
  {
    name: Route.ContractSignature,
    get component() {
      return ContractSignature;
    },
    options: { title: '手写签名' },
  },
  {
    name: Route.ElectronicCustomContractDetail,
    get component() {
      return ElectronicCustomContractDetail;
    },
    options: { title: '合同详情' },
  },
  {
    name: Route.ChangeContractState,
    get component() {
      return ChangeContractState;
    },
    options: { title: '修改合同状态' },
  },
  {
    name: Route.ContractFilter,
    get component() {
      return ContractFilter;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.PaperContactView,
    get component() {
      return PaperContactView;
    },
    options: { title: '纸质合同存档图片' },
  },
  {
    name: Route.AddComplaint,
    get component() {
      return AddComplaint;
    },
    options: { title: '投诉' },
  },
  {
    name: Route.ElectronicContactTplPreview,
    get component() {
      return ElectronicContactTplPreview;
    },
    options: { title: '合同预览' },
  },
  {
    name: Route.SignRealNameContact,
    get component() {
      return SignRealNameContact;
    },
    options: { title: '签署文件' },
  },
];
