import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { OrderRecord, RefundSettings } from './orderRecord';

export const queryOrder = (id: Id | undefined) =>
  request.post<OrderRecord | null>('/b/order/queryInfo', { id });

export const completeOrder = (id: Id) => request.post('/b/order/complete', { id });

export const cancelOrder = (id: Id, closeReason: string) =>
  request.post('/b/order/cancel', { id, closeReason });

export const queryRefundSettings = () =>
  request.post<RefundSettings | null>('/crm/globalconfig/query', {});
