import type { Id, Sent } from '../services/request/sent';
import type { BookEntry } from '../shared/books/books';
import type { CustomContent } from '../shared/contract/records';

/** A service that is agreed by contract. */
export type ContractProduct = Sent<{
  id: Id;
  name: string;
  /** Maternity care. */
  isMonthWoman: boolean | number;
}>;

/** A customer whom the shop knows by the phone number. */
export type KnownCustomer = Sent<{
  name: string;
  idcard: string;
  /** The services that were asked for. */
  productDictionaryList: { id: Id; name: string }[];
}>;

/** A contract as the form writes it; an empty text stands for what was not given. */
export interface ContractBody {
  customerName: string;
  customerPhone: string;
  customerIdcard: string;
  customerMidFee: number;
  productId: Id;
  auntId: Id;
  auntMidFee: number | '';
  contractMoney: number;
  auntSalary: number;
  effectTime: number;
  expireTime: number;
  remark: string;
  liveIn?: number | string;
  restDays: number | '';
  sideAgreement: string;
  enclosureList: string[];
  deposit: number | '';
  balancePayment: number | '';
  dueTime: number | '';
  grentSalaryDay: number | '';
  contractType: number;
  workDay: number;
  remindDayInterval?: number | string;
  customContentList?: CustomContent[];
}

/** A party of a contract with its money: the customer, or a worker for the time she served. */
export type ContractCostDetail = Sent<{
  /** 1 the customer, 6 a worker. */
  type: number;
  name: string;
  userId: Id;
  contractAssignAuntId: Id;
  inAmount: number;
  outAmount: number;
  balanceAmount: number;
  auntSalary: number;
  workDay: number;
  effectTime: number;
  expireTime: number;
  auntHeadPhoto: string;
  auntSex: number;
  /** The customer's evaluation of her. */
  auntCommentVo: { id: Id; commentType: number };
  shopBookkeepVOList: BookEntry[];
}>;

/** A contract document that its parties sign on their phones. */
export type ElecContract = Sent<{
  lqContractId: Id;
  contractId: Id;
  companyId: string;
  templateId: Id;
  contractName: string;
  productName: string;
  /** 0 being written, 1 signed, 2 being signed. */
  contractSignStatus: number;
  companySigned: number;
  customerSigned: number;
  auntSigned: number;
  /** 1 once all have signed. */
  lockedStatus: number;
  /** 99 is plain archive signing, anything else real-name signing. */
  dockCompany: number;
  /** 3 when the worker signs as well. */
  contractDutySide: number;
  /** Whose seal it was made under: 1 the company's, 2 the shop's own. */
  configType: number;
  pdfUrl: string;
  customerName: string;
  auntName: string;
  addUserName: string;
  addUserId: string;
  addTime: number;
}>;

/** A document from which electronic contracts are made, as a contract offers it. */
export type ContractTemplate = Sent<{
  lqTemplateId: Id;
  contractName: string;
  /** 1 the company's, 2 a shop's. */
  organizationType: number;
  belongComponyCode: string;
  contractDutySide: number;
  itemNameList: string[];
  /** 2 while it is being made. */
  makeState: number;
  companyId: string;
}>;
