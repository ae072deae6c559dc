import { sellContractQuota } from './contractSetup';
import { sellReport } from './credit';
import { examOrderFor } from './examOrders';
import { ApiFailure, type ApiCall, type Handlers } from './handlers';
import { sellConsultations } from './lawyer';
import { addOrder, type Order } from './order';
import { sellMessages } from './sms';

/** The order for a paid service that is asked for; nothing when the service is another one's. */
export type Sale = (call: ApiCall) => (Partial<Order> & { payCash: number }) | undefined;

/** Whoever sells something to companies. */
const sales: Sale[] = [
  sellContractQuota,
  sellReport,
  examOrderFor,
  sellConsultations,
  sellMessages,
];

export const resourceOrders: Handlers = {
  '/b/order/createResource': (call) => {
    for (const sell of sales) {
      const order = sell(call);
      if (order) return addOrder(call.db, order);
    }
    throw new ApiFailure('该服务已下架');
  },
};
