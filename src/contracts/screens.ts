import { PlaceholderScreen } from '../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../services/routeGroup';
import { TRouterNameEnum_ContractManage as Route } from './routes';

export const RouterStackScreen_ContractManage: RouterStackScreenItem[] = [
  {
    name: Route.contractmanage,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合同管理' },
  },
  {
    name: Route.ContractAdd,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '新增合同' },
  },
  {
    name: Route.ContractDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合同详情' },
  },
  {
    name: Route.ContractLogList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合同日志' },
  },
  {
    name: Route.ExchangeAunt,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '换人' },
  },
  {
    name: Route.ContractSignature,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '手写签名' },
  },
  {
    name: Route.ElectronicCustomContractDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合同详情' },
  },
  {
    name: Route.ChangeContractState,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '修改合同状态' },
  },
  {
    name: Route.ContractFilter,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.PaperContactView,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '纸质合同存档图片' },
  },
  {
    name: Route.AddComplaint,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '投诉' },
  },
  {
    name: Route.ElectronicContactTplPreview,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合同预览' },
  },
  {
    name: Route.SignRealNameContact,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '签署文件' },
  },
];
