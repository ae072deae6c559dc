import { ask, set } from '../../../services/request/request';
import type { Id } from '../../../services/request/sent';
import type { RefundSettings } from './orderRecord';

export const completeOrder = (id: Id) => set('/b/order/complete', { id });

export const cancelOrder = (id: Id, closeReason: string) =>
  set('/b/order/cancel', { id, closeReason });

export const queryRefundSettings = () => ask<RefundSettings | null>('/crm/globalconfig/query', {});
