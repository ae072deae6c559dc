import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_ContractSetup as Route } from './routes';

export const RouterStackScreen_ContractSetup: RouterStackScreenItem[] = [
  {
    name: Route.ContractSetup,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '公司合同设置' },
  },
  {
    name: Route.InterpretationOfElectronicContract,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '什么是电子合同？' },
  },
  {
    name: Route.UploadContractTemplate,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '上传合同模板' },
  },
  {
    name: Route.ContractSizeBalance,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '余额' },
  },
  {
    name: Route.PayContractSizeBalance,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '购买电子合同' },
  },
  {
    name: Route.ContractEditSeal,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑印章样式' },
  },
  {
    name: Route.ContractRealNameCheck,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '企业实名认证' },
  },
  {
    name: Route.ContractRealNameCheckStep,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '企业实名认证' },
  },
  {
    name: Route.ContractAutoSignStep,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '授权签署' },
  },
  {
    name: Route.ContractCancelAuthorization,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '授权签署' },
  },
];
