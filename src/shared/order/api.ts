import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** An order that a buyer placed with the shop. Money is fen, times are epoch milliseconds. */
export type OrderRecord = Sent<{
  id: Id;
  /** 0 awaiting payment, 1 paid, 2 completed, 3 cancelled. */
  combineState: number;
  /** 0 unpaid, 1 paid. */
  payState: number;
  /** 0: has a time of service, and may be cancelled here. */
  orderType: number;
  /** 1: collected on the company's behalf. */
  isCollection: number;
  buyerUserName: string;
  buyerUserPhone: string;
  orderAddress: { address: string };
  addTime: number;
  serviceTime: number;
  payTime: number;
  completeTime: number;
  closeTime: number;
  shopName: string;
  orderGoodsList: { productName: string; attrContent: string; unitPrice: number; buyNum: number }[];
  requireInfo: string;
  payCash: number;
  orderOfferList: { offerName: string; offerAmount: number }[];
  offerAmount: number;
  closeReason: string;
}>;

export const queryOrder = (id: Id | undefined) =>
  request.post<OrderRecord | null>('/b/order/queryInfo', { id });
