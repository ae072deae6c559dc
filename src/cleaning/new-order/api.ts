import { ask, change } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { OrderRecord } from '../../shared/order/api';

/** An order for a client. Empty texts stand for what was not given. */
export interface InsteadOrder {
  address: {
    address: string;
    addressId?: Id;
    city: string;
    district: string;
    houseNumber: string;
    latitude: number;
    longitude: number;
    name: string;
    phone: string;
    province: string;
  };
  channelNo: string;
  /** Missing for a new client. */
  customerId?: Id;
  goodsList: { buyNum: number; priceId: Id }[];
  name: string;
  phone: string;
  orderSource: string;
  orderType: 0 | 2;
  payCash: number;
  /** Missing when the client's balance pays. */
  payType?: number;
  payRemark: string;
  saleCommission: number | null;
  saleUserId: Id;
  serviceRemark: string;
  serviceTime: string;
}

export const createInsteadOrder = (order: InsteadOrder) =>
  change<OrderRecord>('/b/order/createInsteadOrder', order, { needsData: true });

export const queryOrderGoods = (id: Id) =>
  ask<
    | Sent<{
        buyNum: number;
        priceId: Id;
        attrContent: string;
        salePrice: number;
        productName: string;
      }>[]
    | null
  >('/b/ordergoods/queryListByOrderId', { id });
