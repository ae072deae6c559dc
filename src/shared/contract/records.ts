import type { Id, Sent, SentText } from '../../services/request/sent';

/** A worker's time at the customer's home. Money is fen, times are epoch milliseconds. */
export type ContractAssignRecord = Sent<{
  id: Id;
  auntId: Id;
  auntName: string;
  /** A month. */
  auntSalary: number;
  customerMidFee: number;
  effectTime: number;
  expireTime: number;
  mustSalary: number;
  actualSalary: number;
}>;

/** What a shop agrees with a customer or a worker. Money is fen, times are epoch milliseconds. */
export type ContractRecord = Sent<{
  id: Id;
  /** Its place in `StatusArray`. */
  state: number;
  /** An `AddContractTypeEnum`: whose contract it is. */
  contractType: number;
  customerId: Id;
  customerName: string;
  customerPhone: string;
  customerIdcard: string;
  customerDelete: number;
  customerMidFee: number;
  /** Where the customer came from. */
  source: string;
  auntId: Id;
  auntName: string;
  auntPhone: string;
  auntIdcard: string;
  auntHeadPhoto: string;
  auntDelete: number;
  auntMidFee: number;
  /** A month. */
  auntSalary: number;
  sex: number;
  /** The service. The form and the filter send the same id as `productId`. */
  itemId: Id;
  productId: Id;
  productName: string;
  /** Maternity care: agreed as one amount instead of fee, salary and days. */
  isMonthWoman: boolean | number;
  contractMoney: number;
  effectTime: number;
  expireTime: number;
  workDay: number;
  restDays: number;
  /** 0 without lodging, 1 with, 2 either. */
  liveIn: number;
  deposit: number | '';
  balancePayment: number | '';
  /** "YYYY-MM-DD" and a time, or epoch milliseconds. */
  dueTime: SentText;
  /** Day of the month. */
  grentSalaryDay: number | '';
  remindDayInterval: SentText;
  sideAgreement: string;
  customContentList: CustomContent[];
  remark: string;
  /** Photos of the paper contract. */
  enclosureList: string[];
  /** The lead (type 1) from which it was made. */
  bizId: Id;
  bizType: number;
  addTime: number;
  addUserId: Id;
  addUserName: string;
  /** Its present electronic contract. */
  elecContractId: Id;
  /** How many electronic contracts have been signed. */
  signCount: number;
  /** 1 while the worker is insured. */
  insuranceState: number;
  insuranceExpireTime: number;
  /** The insurance. */
  orderNo: string;
  contractStateRecordList: { state: number; optTime: number; optUserName: string }[];
  contractAssignRecordList: ContractAssignRecord[];
}>;

/** Whose settings a screen edits; anything but a shop's are the company's. */
export const ContractSetupOrganizationTypeEnum = { company: 1, shop: 2 } as const;

/** A clause that a shop adds to its contracts. */
export interface CustomContent {
  title: string;
  content: string;
}
