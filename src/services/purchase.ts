import { globalValueConfig } from './globalValueConfig';
import { failureText } from './hostCall';
import { isSame } from './isSame';
import type { Navigation } from './navigation';
import { payByWechat, payFromBalance, queryPayment } from './payment';
import { tellChanged } from './request/changes';
import type { Id } from './request/sent';

export interface Goods {
  /** What is bought, told apart by its values: the product, the number, the person. */
  what: readonly unknown[];
  /** In fen, as the user has seen it. An order over another sum is not paid. */
  sum?: number;
  order: () => Promise<Id>;
  /** Nobody buys it twice: once paid it is not ordered again, whatever a screen still offers. */
  isUnique?: boolean;
}

export type PayRoad = 'wechat' | 'balance';

const UNKNOWN = '暂时无法确认上次支付的结果，请稍后再试';

/** Orders whose payment has not been seen to end, and those of unique goods. A second order for the same would be paid as well. */
const open = new Map<string, Id>();

const keyOf = ({ what }: Goods) =>
  JSON.stringify([globalValueConfig.userInfo?.companyId, globalValueConfig.token, what]);

/**
 * The order to pay: that of the try before, as long as it can be paid, or a new
 * one. Nothing when the one before turns out to be paid, because only the answer
 * to its payment was lost. An order whose state can't be read is no leave for another.
 */
export async function orderToPay(goods: Goods): Promise<Id | undefined> {
  const key = keyOf(goods);
  const held = open.get(key);
  if (held !== undefined) {
    const order = await queryPayment(held).catch(() => undefined);
    if (!order) throw { message: UNKNOWN };
    const { isPaid, isEnded, sum } = order;
    if (isPaid) return undefined;
    const isSameSum = goods.sum === undefined || sum === undefined || isSame(sum, goods.sum);
    if (!isEnded && isSameSum) return held;
  }
  const created = await goods.order();
  open.set(key, created);
  return created;
}

/**
 * Pays an order. It is paid when the back end says so, whatever the host or a
 * lost answer has told; fails with words when it is not, or nobody knows.
 */
export async function payOrder(
  navigation: Pick<Navigation, 'navigate' | 'addListener'>,
  orderId: Id,
  road: PayRoad,
): Promise<void> {
  try {
    await (road === 'balance' ? payFromBalance(orderId) : payByWechat(navigation, orderId));
  } catch (failure) {
    const order = await queryPayment(orderId).catch(() => undefined);
    if (!order) throw '未收到支付结果，再次点击可查询，不会重复扣款';
    if (!order.isPaid) throw failureText(failure) || '支付失败';
  }
}

/** Takes note that it was bought; tells whether that is news. */
export function endPurchase(goods: Goods): boolean {
  tellChanged('pay');
  return goods.isUnique || open.delete(keyOf(goods));
}
