import type { Id, Sent, SentText } from '../../services/request/sent';

/*
 * The shop's two books: what its staff records by collection account, and the
 * company's balance on the platform. Money is fen unless it says otherwise.
 */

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
