import { ROUTE_CURRENT_PAGE, type URLConfigEntry } from '../../services/routeGroup';
import type { CompanyTemplate } from './records';

export const TRouterNameEnum_ContractSetup = {
  ContractSetup: 'ContractSetup',
  InterpretationOfElectronicContract: 'InterpretationOfElectronicContract',
  UploadContractTemplate: 'UploadContractTemplate',
  ContractSizeBalance: 'ContractSizeBalance',
  PayContractSizeBalance: 'PayContractSizeBalance',
  ContractEditSeal: 'ContractEditSeal',
  ContractRealNameCheck: 'ContractRealNameCheck',
  ContractRealNameCheckStep: 'ContractRealNameCheckStep',
  ContractAutoSignStep: 'ContractAutoSignStep',
  ContractCancelAuthorization: 'ContractCancelAuthorization',
} as const;

export const HTTP_ContractSetup = { queryCompanyTemplates: 'queryCompanyTemplates' } as const;

export const URLConfig_ContractSetup: URLConfigEntry[] = [
  {
    name: HTTP_ContractSetup.queryCompanyTemplates,
    config: {
      route: ROUTE_CURRENT_PAGE,
      desc: '查询公司合同设置合同模版列表',
      url: '/b/eleccontract/queryCompanyTemplates',
    },
  },
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    ContractSetup: { organizationType: number };
    InterpretationOfElectronicContract: undefined;
    UploadContractTemplate: {
      type?: string;
      item?: CompanyTemplate;
      organizationType: number;
      callback?: (action: 'refresh', data: '') => void;
    };
    ContractSizeBalance: { title?: string } | undefined;
    PayContractSizeBalance: { callBack?: () => void } | undefined;
    ContractEditSeal: {
      company?: string;
      sealNo?: string;
      organizationType: number;
      selectedSignType: number;
      sealImage?: string;
      callBack?: () => void;
    };
    ContractRealNameCheck: { organizationType: number; callBack?: () => void };
    ContractRealNameCheckStep: { organizationType: number; callBack?: () => void };
    ContractAutoSignStep: { url: string; callBack?: () => void };
    ContractCancelAuthorization: { organizationType: number; callBack?: () => void };
  }
}
