import { type RouterStackScreenItem } from '../../services/routeGroup';
import { ContractAutoSignStep } from './ContractAutoSignStep';
import { ContractCancelAuthorization } from './ContractCancelAuthorization';
import { ContractEditSeal } from './ContractEditSeal';
import { ContractRealNameCheck } from './ContractRealNameCheck';
import { ContractRealNameCheckStep } from './ContractRealNameCheckStep';
import { ContractSetup } from './ContractSetup';
import { ContractSizeBalance } from './ContractSizeBalance';
import { InterpretationOfElectronicContract } from './InterpretationOfElectronicContract';
import { PayContractSizeBalance } from './PayContractSizeBalance';
import { UploadContractTemplate } from './UploadContractTemplate';
import { TRouterNameEnum_ContractSetup as Route } from './routes';

export const RouterStackScreen_ContractSetup: RouterStackScreenItem[] = [
  {
    name: Route.ContractSetup,
    get component() {
      return ContractSetup;
    },
    options: { title: '公司合同设置' },
  },
  {
    name: Route.InterpretationOfElectronicContract,
    get component() {
      return InterpretationOfElectronicContract;
    },
    options: { title: '什么是电子合同？' },
  },
  {
    name: Route.UploadContractTemplate,
    get component() {
      return UploadContractTemplate;
    },
    options: { title: '上传合同模板' },
  },
  {
    name: Route.ContractSizeBalance,
    get component() {
      return ContractSizeBalance;
    },
    options: { title: '余额' },
  },
  {
    name: Route.PayContractSizeBalance,
    get component() {
      return PayContractSizeBalance;
    },
    options: { title: '购买电子合同' },
  },
  {
    name: Route.ContractEditSeal,
    get component() {
      return ContractEditSeal;
    },
    options: { title: '编辑印章样式' },
  },
  {
    name: Route.ContractRealNameCheck,
    get component() {
      return ContractRealNameCheck;
    },
    options: { title: '企业实名认证' },
  },
  {
    name: Route.ContractRealNameCheckStep,
    get component() {
      return ContractRealNameCheckStep;
    },
    options: { title: '企业实名认证' },
  },
  {
    name: Route.ContractAutoSignStep,
    get component() {
      return ContractAutoSignStep;
    },
    options: { title: '授权签署' },
  },
  {
    name: Route.ContractCancelAuthorization,
    get component() {
      return ContractCancelAuthorization;
    },
    options: { title: '授权签署' },
  },
];
