import type { Id, Sent, SentText } from '../../services/request/sent';

/*
 * The shop's two books: what its staff records by collection account, and the
 * company's balance on the platform. Money is fen unless it says otherwise.
 */

/** An entry of the shop's own book. */
export type ShopBookkeepRecord = Sent<{
  id?: Id;
  addTime: number;
  addUserName: string;
  /** 1 a customer, 6 a worker. */
  userType: number | string;
  userName: string;
  /** 1 income, 2 expense. */
  inOutType: number | string;
  itemName: string;
  payTypeName: string;
  remark: string;
  amount: number;
  /** What the collection account held after it. */
  balance: number;
}>;

/** An entry of the platform account. Its sums are texts in yuan. */
export type PlatformBookkeepRecord = Sent<{
  id?: Id;
  addTime: number;
  inOutType: number | string;
  remark: string;
  title: string;
}> & { money?: SentText; balance?: SentText };

export type ShopAccountStatistic = Sent<{
  payTypeName: string;
  inAmount: number;
  outAmount: number;
  allAmount: number;
}>;

export type ShopBookkeepTotal = Omit<ShopAccountStatistic, 'payTypeName'>;

export type PlatformStatistic = Sent<{ inMoney: number; payMoney: number; balance: number }>;

/** `unSettleAmount` is not settled yet and cannot be withdrawn. */
export type PlatformBalance = Sent<{ balance: number; unSettleAmount: number }>;

export type WithdrawRule = Sent<{
  minCash: number;
  /** The most of one withdrawal. */
  perDayMaxAmount4company: number;
  perDayMaxTimes: number;
}>;

export interface Withdrawal {
  alipayAccount: string;
  realName: string;
  verifyCode: string;
  /** Yuan, as typed. */
  cash: string;
}
