import { confirm } from './confirm';
import { globalValueConfig } from './globalValueConfig';
import { failureText } from './hostCall';
import { isSame } from './isSame';
import { yuanOf } from './money';
import {
  payFromBalance,
  payPrepared,
  preparePayment,
  queryPayment,
  type Payer,
  type PayResult,
} from './payment';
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
 * Takes a step of a payment. The order is paid when the back end says so, whatever
 * the host or a lost answer has told, and then there is no answer; fails with words
 * when it is not, or nobody knows.
 */
async function unlessPaid<Answer>(orderId: Id, step: Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await step;
  } catch (failure) {
    const order = await queryPayment(orderId).catch(() => undefined);
    if (!order) throw '未收到支付结果，再次点击可查询，不会重复扣款';
    if (!order.isPaid) throw failureText(failure) || '支付失败';
    return undefined;
  }
}

/** Nobody sees what goes from the balance, as on WeChat's own page: it is what the user was shown, or he is asked. */
async function isAgreed(orderId: Id, shown: number | undefined): Promise<boolean> {
  const { sum } = (await queryPayment(orderId).catch(() => undefined)) ?? {};
  if (sum === undefined || shown === undefined || isSame(sum, shown)) return true;
  return new Promise((resolve) =>
    confirm(`价格已变为${yuanOf(sum)}元，是否继续支付？`, '继续支付', () => resolve(true), {
      onNo: () => resolve(false),
    }),
  );
}

/** Pays an order from the balance, or gives what the user needs to pay it. Nothing more is to be done when it is paid. */
export async function beginPayment(orderId: Id, road: PayRoad, shown?: number) {
  if (road === 'wechat') return unlessPaid(orderId, preparePayment(orderId));
  if (!(await isAgreed(orderId, shown))) throw '';
  await unlessPaid(orderId, payFromBalance(orderId));
  return undefined;
}

/** Has the user pay what was prepared. */
export const finishPayment = (navigation: Payer, orderId: Id, payment: PayResult) =>
  unlessPaid(orderId, payPrepared(navigation, orderId, payment));

/** Takes note that it was bought; tells whether that is news. */
export function endPurchase(goods: Goods): boolean {
  tellChanged('pay');
  return goods.isUnique || open.delete(keyOf(goods));
}
