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

declare module '../../services/navigation/routeGroup' {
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
