import { contractPackFor } from './contractSetup';
import { examOrderFor } from './examOrders';
import type { Handlers } from './handlers';
import { addOrder } from './order';

/** Everything that the company buys for itself. Each seller knows its own products. */
export const resourceOrders: Handlers = {
  '/b/order/createResource': (call) =>
    addOrder(call.db, examOrderFor(call) ?? contractPackFor(call)),
};
