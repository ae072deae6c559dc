import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { ClientAddress } from '../address/clientAddress';

/** What a client has bought. Money is fen, times are epoch milliseconds. */
export type OrderRecord = Sent<{
  id: Id;
  title: string;
  /** 0 a single service, which has its time and may be cancelled; 2 a package of visits. */
  orderType: number;
  /** 0 awaiting payment, 1 paid and under way, 2 completed, 3 cancelled. */
  combineState: number;
  /** 0 until it is completed or cancelled. */
  state: number;
  /** 0 unpaid, 1 paid. */
  payState: number;
  payCash: number;
  totalAmount: number;
  offerAmount: number;
  orderOfferList: { offerName: string; offerAmount: number }[];
  payRemark: string;
  payType: number;
  payTypeName: string;
  /** 1: collected on the company's behalf. */
  isCollection: number;
  addTime: number;
  serviceTime: number;
  payTime: number;
  completeTime: number;
  closeTime: number;
  closeReason: string;
  shopId: Id;
  shopName: string;
  addUserName: string;
  buyerUserId: Id;
  buyerUserName: string;
  buyerUserPhone: string;
  /** Set when the company ordered for the client: only then is it paid here. */
  isInsteadOrder: number;
  requireInfo: string;
  /** For the workers. */
  serviceRemark: string;
  /** For the company alone. */
  afterSaleRemark: string;
  saleUserId: Id;
  saleUserName: string;
  saleCommission: number;
  commissionPayType: number;
  commissionPayTypeName: string;
  channelNo: string;
  orderSource: string;
  totalGoodsNum: number;
  usedGoodsNum: number;
  serviceOrderNum: number;
  newFlag: number;
  productIds: Id;
  orderGoodsList: {
    productId: Id;
    productName: string;
    attrContent: string;
    unitPrice: number;
    buyNum: number;
  }[];
  orderAddress: ClientAddress;
  /** The same in a page of orders. */
  orderAddressVo: ClientAddress;
}>;

export const queryOrder = (id: Id | undefined) =>
  ask<OrderRecord | null>('/b/order/queryInfo', { id });
