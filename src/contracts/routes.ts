/*
 * Gives the contract screens their route names and states which parameters each one takes. The
 * constant holds the names as values for code that navigates or registers screens, while the
 * `RouteParams` block gives the same names to the type checker. The two lists match key for key,
 * so a screen added, renamed or dropped in one has to be changed in the other too.
 */
import type { PhotoEntry } from '../kit/form/SortablePhotoGrid';
import type { Id } from '../services/request/sent';
import type { ContractCostDetail } from './records';
import type { ContractRecord } from '../shared/contract/records';

/**
 * `as const` keeps each value as its own literal type; widened to `string`, a name could no longer
 * be matched to its entry in `RouteParams`.
 */
export const TRouterNameEnum_ContractManage = {
  contractmanage: 'contractmanage',
  ContractAdd: 'ContractAdd',
  ContractDetail: 'ContractDetail',
  ContractLogList: 'ContractLogList',
  ExchangeAunt: 'ExchangeAunt',
  ContractSignature: 'ContractSignature',
  ElectronicCustomContractDetail: 'ElectronicCustomContractDetail',
  ChangeContractState: 'ChangeContractState',
  ContractFilter: 'ContractFilter',
  PaperContactView: 'PaperContactView',
  AddComplaint: 'AddComplaint',
  ElectronicContactTplPreview: 'ElectronicContactTplPreview',
  SignRealNameContact: 'SignRealNameContact',
} as const;

/** The list's filter; an empty field does not restrict. */
export interface ContractFilterSelect {
  addUserId?: ContractFilterChip;
  state?: ContractFilterChip;
  productId?: ContractFilterChip;
}

export interface ContractFilterChip {
  text: string;
  value: Id;
}

/**
 * Declaration merging: these entries join the interface in that module during type checking and
 * leave nothing behind at run time. Registering the component is a separate step.
 */
declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    contractmanage: undefined;
    /**
     * The union with `undefined` lets this screen open with no parameters at all, so it has to
     * cope without them. `ContractDetail` below cannot be opened without an `id`.
     */
    ContractAdd:
      | {
          addType?: number;
          clueId?: Id;
          auntId?: Id;
          auntName?: string;
          contract?: ContractRecord;
          /**
           * A function cannot be written into an address, so a callback stays optional. Mind the
           * spelling, which is `callBack` on some routes and `callback` on others.
           */
          callBack?: (saved: boolean) => void;
        }
      | undefined;
    ContractDetail: {
      id: Id;
      addType?: number;
      callback?: (contract?: ContractRecord) => void;
    };
    ContractLogList: { id: Id };
    ExchangeAunt: {
      contractId: Id;
      auntId: Id;
      isMonthWoman?: boolean;
      /** When the contract ends. */
      expireTime?: number | null;
    };
    ContractSignature: { callback?: (address: string) => void };
    ElectronicCustomContractDetail: {
      lqContractId: Id;
      contractId?: Id;
      contractType?: number;
      callback?: () => void;
    };
    ChangeContractState: {
      operationType: number;
      contractId: Id;
      contractInfo: ContractRecord;
      /** The workers whom the customer may evaluate, the present one first. */
      evaluatAuntList?: ContractCostDetail[];
      auntId?: Id;
      callback?: (answer: unknown) => void;
    };
    ContractFilter: {
      filterSelect?: ContractFilterSelect;
      onSelect?: (selection: ContractFilterSelect) => void;
    };
    PaperContactView: {
      imageList: PhotoEntry[];
      id: Id;
      callBack?: (list: PhotoEntry[]) => void;
    };
    AddComplaint: { id: Id };
    ElectronicContactTplPreview: {
      lqTemplateId: Id;
      contractId?: Id;
      contractType?: number;
      isFromSettingContractMoudle?: boolean | number;
      /** Before the editor opens: the template is chosen. */
      onUse?: () => void;
    };
    SignRealNameContact: {
      lqContractId: Id;
      contractId: Id;
      contractType?: number;
      /** Takes the place of going back. */
      callback?: () => void;
    };
  }
}
