import { isSame } from '../../services/isSame';
import type { Id } from '../../services/request/sent';
import { stillAs } from '../../services/stillAs';
import { queryOrder, type OrderRecord } from '../../shared/order/api';
import { orderStateText } from './orderStates';

type Stated = Pick<OrderRecord, 'combineState'>;

/** Lets an order be paid or closed only while it is as the user has seen it: a colleague may have booked its payment. */
export const stillInState = (id: Id, combineState: Stated['combineState']): Promise<void> =>
  stillAs<Stated>(
    { combineState },
    () => queryOrder(id),
    (order) => Number(order.combineState ?? 0),
    (now) => `订单${isSame(now.combineState, 1) ? '已支付' : orderStateText(now)}，请核对`,
  );
