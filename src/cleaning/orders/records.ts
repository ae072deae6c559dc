import type { Id, Sent } from '../../services/request/sent';
import type { ClientAddress } from '../clients/records';

/** What a client has bought: one service or a package of visits. */
export type CleaningOrder = Sent<{
  id: Id;
  title: string;
  /** 0 a single service, 2 a package. */
  orderType: number;
  /** 0 unpaid, 1 under way, 2 completed, 3 closed. */
  combineState: number;
  /** 0 until it is completed or closed. */
  state: number;
  payCash: number;
  totalAmount: number;
  offerAmount: number;
  payRemark: string;
  payType: number;
  payTypeName: string;
  payTime: number;
  addTime: number;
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
  serviceTime: number;
  productIds: Id;
  orderGoodsList: { productId: Id; buyNum: number }[];
  /** In a page of orders the same record comes as `orderAddressVo`. */
  orderAddress: ClientAddress;
  orderAddressVo: ClientAddress;
}>;

export type OrderCounts = Sent<{
  totalNum: number;
  unpaidNum: number;
  paidNum: number;
  completedNum: number;
  cancelledNum: number;
  newNum: number;
}>;

/** A place where orders come from, as the shop names it. */
export interface OrderSource {
  id: Id;
  content?: string | null;
}
