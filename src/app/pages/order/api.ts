import { request } from '../../../services/request/request';
import type { Id } from '../../../services/request/sent';
import type { RefundSettings } from './orderRecord';

export const completeOrder = (id: Id) => request.post('/b/order/complete', { id });

export const cancelOrder = (id: Id, closeReason: string) =>
  request.post('/b/order/cancel', { id, closeReason });

export const queryRefundSettings = () =>
  request.post<RefundSettings | null>('/crm/globalconfig/query', {});
