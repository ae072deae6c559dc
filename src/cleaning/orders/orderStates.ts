/*
 * Turns the raw fields of an order into what a card says and offers. Numbers may come as texts, so
 * states are compared with `isSame` and amounts go through `Number`. `orderButtons` yields actions
 * as names, which OrdersTab maps to steps.
 */
import { isSame } from '../../services/values/isSame';
import type { OrderRecord } from '../../shared/order/api';
import { textOf } from '../clients/states';

/** What the card and the detail say of `combineState`. */
const orderStateTexts = ['待支付', '进行中', '已完成', '已取消'];

export const UNPAID = 0;
export const COMPLETED = 2;
export const CLOSED = 3;

export const orderStateText = ({ combineState }: Partial<OrderRecord>) =>
  textOf(orderStateTexts, combineState);

export const isPackage = ({ orderType }: Partial<OrderRecord>) => isSame(orderType, 2);

export type OrderAction =
  'proxyCreateOrder' | 'callCustomer' | 'closeOrder' | 'watchServerRecord' | 'createServerRecord';

export interface OrderButton {
  text: string;
  action: OrderAction;
  isMain?: boolean;
}

/** What can be done with an order from its card. */
export function orderButtons(order: OrderRecord): OrderButton[] {
  const { totalGoodsNum, usedGoodsNum, serviceOrderNum } = order;
  const isIn = (...states: number[]) => states.some((state) => isSame(order.combineState, state));
  // A missing number counts as 0, so a package without `totalGoodsNum` has no uses left.
  const hasUses = Number(usedGoodsNum ?? 0) < Number(totalGoodsNum ?? 0);
  const hasVisits = Number(serviceOrderNum ?? 0) > 0;
  // A package can be appointed while unpaid or in progress as long as uses are left; a single
  // service only while unpaid and without a visit.
  const mayAppoint = isPackage(order) ? isIn(0, 1) && hasUses : isIn(0) && !hasVisits;
  // An empty array spreads to nothing, so a hidden button leaves no gap and the others keep their
  // sequence.
  const when = (shown: boolean, button: OrderButton) => (shown ? [button] : []);
  return [
    ...when(!isPackage(order) && isIn(2, 3), { text: '再来一单', action: 'proxyCreateOrder' }),
    { text: '联系客户', action: 'callCustomer' },
    ...when(isIn(0), { text: '关闭订单', action: 'closeOrder' }),
    ...when(hasVisits, { text: '预约记录', action: 'watchServerRecord' }),
    ...when(mayAppoint, { text: '新建预约', action: 'createServerRecord', isMain: true }),
  ];
}
