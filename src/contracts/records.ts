import type { Id, Sent } from '../services/request/sent';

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

export type ContractRow = Sent<{
  id: Id;
  /** 0 signed, 1 in service, 2 cancelled, 3 paused, 4 done. */
  state: number;
  productName: string;
  customerName: string;
  customerMidFee: number;
  remark: string;
  addTime: number;
  contractAssignRecordList: ContractAssignRecord[];
}>;

/** One movement of money in the shop's books, as it is entered. */
export interface ShopBookkeepEntry {
  /** What it belongs to: a lead, a contract or a work order. */
  bizNo?: Id;
  bizType?: number;
  /** Fen, never negative. */
  amount: number;
  inOutType: number;
  /** What the money is for. */
  itemName: string;
  /** The account's. */
  payType?: number;
  remark: string;
  /** Whose money it is: a customer or a worker. */
  userId: Id;
  userType: number;
  /** The assignment for which a worker pays or is paid. */
  sceneNo?: Id;
  sceneType?: number;
}
