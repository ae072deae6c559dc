/*
 * Gathers the requests about orders, their payment, their remarks and their sources, each a thin
 * function over `ask`, `set` or `change`. Nothing is checked or converted here: callers pass the
 * values as they are to be sent, and a check such as `stillInState` has to run before.
 */
import type { Page, PageQuery } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { OrderCounts, OrderSource } from './records';
import type { OrderRecord } from '../../shared/order/api';

export interface OrderFilters {
  buyerUserNamePhone?: string;
  /** 0 single services, 2 packages. */
  orderType: 0 | 2 | null;
  /**
   * One of the numbers in orderStates.ts; left out for all states.
   */
  combineState?: number;
}

/**
 * `newFlag` has to be given: 1 narrows to the new orders, null doesn't.
 */
export const queryOrders = (query: PageQuery & OrderFilters & { newFlag: 1 | null }) =>
  ask<Page<OrderRecord>>('/b/order/queryPageList', query);

export const countOrders = (query: OrderFilters) =>
  ask<OrderCounts | null>('/b/order/countStatistics', query);

export const closeOrder = (id: Id) => set('/b/order/cancel', { id });

/** How an order is to be paid; without an account by the client's balance. */
export const updatePayInfo = (payment: {
  id: Id;
  /**
   * In hundredths: a typed 168 is sent as 16800.
   */
  payCash: number;
  payRemark?: string;
  payType?: number;
}) => set('/b/order/updatePayInfo', payment);

/** Books an order as paid in the way that was stored with it. */
export const payOrderByOffline = (orderId: Id) =>
  change('/core/pay/payOrderByOffline', { orderId });

export const updateAdditionalInfo = (info: {
  id: Id;
  channelNo: string;
  /**
   * In hundredths too, and required, so 0 is sent when there is none.
   */
  saleCommission: number;
  saleUserId?: Id;
  orderSource: string;
  commissionPayType?: number;
}) => set('/b/order/updateAdditionalInfo', info);

export const updateServiceRemark = (id: Id, serviceRemark: string) =>
  set('/b/order/updateServiceRemark', { id, serviceRemark });

export const updateAfterSaleRemark = (id: Id, afterSaleRemark: string) =>
  set('/b/order/updateAfterSaleRemark', { id, afterSaleRemark });

export const queryOrderSources = () =>
  ask<Page<OrderSource>>('/b/cleanordersource/queryPageList', {});

export const addOrderSource = (content: string) => change('/b/cleanordersource/add', { content });
