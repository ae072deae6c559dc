import type { OrderRecord } from '../../src/app/order/orderRecord';
import { logAction } from './actionlog';
import { employees } from './company';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handler, type Handlers } from './handlers';
import { customers } from './leads';
import { findRow, reading } from './rows';
import { dayAt, pick } from './sample';

/** An order of any kind: goods, a cleaning service, or what the company itself buys. Money is fen. */
export interface Order extends Partial<OrderRecord> {
  id: string;
  combineState: number;
  payCash: number;
  /** Runs once when the order is paid: what the buyer gets for the money. */
  onPaid?: () => void;
  [field: string]: unknown;
}

// state, days ago, goods, variant, unit price, number, offer, order type
const rows: [number, number, string, string, number, number, number, number][] = [
  [0, 0, '日常保洁', '3 小时', 16800, 1, 0, 0],
  [1, 1, '日常保洁', '3 小时', 16800, 1, 0, 0],
  [2, 6, '深度保洁', '80 平方米', 59900, 1, 5000, 0],
  [3, 4, '油烟机清洗', '侧吸式', 19800, 1, 0, 0],
  [1, 2, '保洁年卡', '每月 2 次', 358800, 1, 20000, 2],
  [0, 1, '保洁季卡', '每月 2 次', 98800, 1, 0, 2],
  [2, 12, '空调清洗', '挂机', 12800, 3, 3000, 0],
  [1, 0, '玻璃清洗', '100 平方米内', 28800, 1, 0, 0],
];

export const orders = stored<Order[]>((db) =>
  rows.map(
    ([state, days, productName, attrContent, unitPrice, buyNum, offer, orderType], index) => {
      const buyer = pick(customers(db), index);
      const seller = pick(employees(db), index % 4);
      const isPaid = state !== 0;
      return {
        id: `D${202600001 + index}`,
        title: productName,
        combineState: state,
        state: state > 1 ? 1 : 0,
        payState: isPaid ? 1 : 0,
        orderType,
        isCollection: index % 2,
        buyerUserId: buyer.customerId,
        buyerUserName: buyer.customerName,
        buyerUserPhone: buyer.customerPhone,
        orderAddress: {
          name: buyer.customerName,
          phone: buyer.customerPhone,
          province: buyer.province,
          city: buyer.city,
          district: buyer.district,
          address: buyer.address,
          houseNumber: buyer.houseNumber,
        },
        shopId: seller.shopId,
        shopName: seller.shopName,
        addUserName: seller.name,
        orderGoodsList: [
          { productId: `${401 + index}`, productName, attrContent, unitPrice, buyNum },
        ],
        totalGoodsNum: buyNum,
        requireInfo: index % 3 ? '' : '家里有宠物，请带好鞋套',
        totalAmount: unitPrice * buyNum,
        payCash: unitPrice * buyNum - offer,
        offerAmount: offer,
        orderOfferList: offer ? [{ offerName: '新客立减', offerAmount: offer }] : [],
        addTime: dayAt(-days, '09:40'),
        serviceTime: dayAt(2 - days, '14:00'),
        payTime: isPaid ? dayAt(-days, '09:45') : undefined,
        completeTime: state === 2 ? dayAt(2 - days, '17:10') : undefined,
        closeTime: state === 3 ? dayAt(-days, '18:00') : undefined,
        closeReason: state === 3 ? '客户临时出差' : undefined,
      };
    },
  ),
);

/** Adds an unpaid order of the company's own, as the paid services create them. */
export function addOrder(db: Database, order: Partial<Order> & { payCash: number }): Order {
  const added: Order = {
    combineState: 0,
    payState: 0,
    orderType: 1,
    addTime: Date.now(),
    ...order,
    id: `D${newNumber(db)}`,
  };
  orders(db).push(added);
  return added;
}

export function payOrder(db: Database, id: unknown): void {
  const order = findRow(orders(db), id, '订单不存在');
  if (order.payState) return;
  Object.assign(order, { payState: 1, combineState: 1, payTime: Date.now() });
  order.onPaid?.();
}

/** Ends an order that is still in one of those states. */
const ending =
  (states: number[], action: string, end: (call: ApiCall) => Partial<Order>): Handler =>
  (call) => {
    const held = findRow(orders(call.db), call.body.id, '订单不存在');
    if (!states.includes(held.combineState)) throw new ApiFailure('订单状态已变化，请刷新后重试');
    Object.assign(held, end(call), { state: 1 });
    logAction(call, held.id, action);
    return null;
  };

export const order: Handlers = {
  '/b/order/queryInfo': reading(orders, '订单不存在'),
  '/b/order/complete': ending([1], '完成订单', () => ({
    combineState: 2,
    completeTime: Date.now(),
  })),
  '/b/order/cancel': ending([0, 1], '取消订单', ({ body }) => ({
    combineState: 3,
    closeTime: Date.now(),
    closeReason: body.closeReason ?? '',
  })),
};
