import type { PackageProject } from '../../src/cleaning/visits/records';
import { logAction } from './actionlog';
import { employees } from './company';
import { newNumber, stored, type Database } from './database';
import { examSamples } from './examSamples';
import { ApiFailure, type ApiCall, type Handler, type Handlers } from './handlers';
import { customers } from './leads';
import { findRow, reading } from './rows';
import { dayAt, HOUR, pastTime, pick } from './sample';
import { serviceItems } from './serviceItems';
import type { ClientAddress } from '../../src/shared/address/clientAddress';
import type { OrderRecord } from '../../src/shared/order/api';

/** An order of any kind: goods, a cleaning service, or what the company itself buys. Money is fen. */
export interface Order extends Partial<Omit<OrderRecord, 'orderAddress'>> {
  id: string;
  orderAddress?: Partial<ClientAddress>;
  /** What a package includes. */
  projects?: PackageProject[];
  combineState: number;
  payCash: number;
  /** What a client's balance has paid of it. */
  fromBalance?: { principal: number; giveCash: number };
  /** Runs once when the order is paid: what the buyer gets for the money. */
  onPaid?: (order: Order) => void;
  /** Ends the order in its own way, whatever its state is. */
  onCancel?: (order: Order) => void;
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

/** Earlier ones, so that lists have pages. */
const EARLIER = 44;
const allRows = Array.from({ length: rows.length + EARLIER }, (_, index) => {
  const row = pick(rows, index);
  const isEarlier = index >= rows.length;
  return {
    row,
    state: isEarlier && index % 4 ? 2 : row[0],
    days: row[1] + (isEarlier ? index : 0),
  };
});

/** Which of the orders each sample visit belongs to: every one that is paid has its own, and packages have the others. */
const served = allRows.flatMap(({ state }, index) => (state === 1 || state === 2 ? [index] : []));
// The first was bought too lately for former visits.
const packages = served.filter((index) => allRows[index]!.row[7] === 2).slice(1);
export const visited = Array.from(
  { length: 92 },
  (_, visit) => served[visit] ?? pick(packages, visit),
);
export const isCalledOff = (visit: number): boolean => visit % 11 === 9;

/** Their number with the first ones; those that follow fill the workers' next days. */
export const PAST_VISITS = 64;
const times = ['08:00', '09:30', '13:00', '14:30', '16:00'];

export function visitTime(visit: number): number {
  const isPast = visit >= 12 && visit < PAST_VISITS;
  const days = isPast ? 2 - Math.floor(visit / 4) : visit % (visit < 12 ? 3 : 4);
  return dayAt(days, pick(times, visit));
}

const VISITS = 6;

/** Visits that a package includes. */
const projectsOf = (productName: string, useNum: number): PackageProject[] => [
  {
    productId: 401,
    productName: '日常保洁',
    productAttrValueName: '普通时段',
    productAttrId: 1,
    productAttrValueId: 11,
    priceId: 4010,
    serviceNum: productName.includes('年') ? 4 * VISITS : VISITS,
    useNum,
  },
];

/** The id of the place where the client of that number is usually served. */
export const homeIdOf = (at: number): number => 520000 + at * 100;

/** The sample orders as they were before anything was done. */
export const sales = (db: Database): Order[] =>
  allRows.map(({ row, state: lastState, days }, index) => {
    const [, , productName, attrContent, unitPrice, buyNum, offer, orderType] = row;
    const buyer = pick(customers(db), index);
    const seller = pick(employees(db), index % 4);
    const isPaid = lastState !== 0;
    const own = visited.flatMap((order, visit) => (order === index ? [visit] : []));
    const kept = own.filter((visit) => !isCalledOff(visit));
    const used = kept.length;
    const isToCome = kept.some((visit) => visitTime(visit) > Date.now());
    const state = lastState === 2 && isToCome ? 1 : lastState;
    const serviceTime = own.length ? visitTime(own[0]!) : dayAt(2 - days, '14:00');
    const projects = orderType === 2 ? projectsOf(productName, used) : undefined;
    const [visits] = projects ?? [];
    const productId = serviceItems(db).find(({ name }) => name === productName)!.id;
    return {
      id: `D${202600001 + index}`,
      title: productName,
      combineState: state,
      state: state > 1 ? 1 : 0,
      payState: isPaid ? 1 : 0,
      orderType,
      isCollection: index % 2,
      isInsteadOrder: index % 5 === 3 ? 0 : 1,
      newFlag: isPaid && days < 3 ? 1 : 0,
      buyerUserId: buyer.customerId,
      buyerUserName: buyer.customerName,
      buyerUserPhone: buyer.customerPhone,
      orderAddress: {
        id: homeIdOf(customers(db).indexOf(buyer)),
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
      productIds: productId,
      orderGoodsList: [{ productId, productName, attrContent, unitPrice, buyNum }],
      projects,
      totalGoodsNum: visits?.serviceNum ?? buyNum,
      // The visit of a single service takes all of it.
      usedGoodsNum: visits?.useNum ?? used * buyNum,
      serviceOrderNum: own.length,
      requireInfo: index % 3 ? '' : '家里有宠物，请带好鞋套',
      serviceRemark: index % 4 ? '' : '小区南门进，提前十分钟联系客户',
      afterSaleRemark: index % 7 ? '' : '客户对玻璃不满意，已安排返工',
      saleUserId: index % 2 ? seller.id : undefined,
      saleUserName: index % 2 ? seller.name : undefined,
      saleCommission: index % 2 ? 1250 : 0,
      channelNo: index % 6 ? '' : 'QD0086',
      orderSource: pick(['电话', '微信', '门店', '老客户介绍'], index),
      payType: isPaid ? 2 : undefined,
      payTypeName: isPaid ? '微信' : undefined,
      totalAmount: unitPrice * buyNum,
      payCash: unitPrice * buyNum - offer,
      offerAmount: offer,
      orderOfferList: offer ? [{ offerName: '新客立减', offerAmount: offer }] : [],
      addTime: pastTime(days, '09:40'),
      serviceTime,
      payTime: isPaid ? pastTime(days, '09:45') : undefined,
      completeTime: state === 2 ? serviceTime + 3 * HOUR : undefined,
      closeTime: state === 3 ? dayAt(-days, '18:00') : undefined,
      closeReason: state === 3 ? '客户临时出差' : undefined,
    };
  });

export const orders = stored<Order[]>((db) => [...sales(db), ...examSamples(db)]);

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
  order.onPaid?.(order);
}

/** Ends an order that is still in one of those states. */
const ending =
  (states: number[], action: string, end: (call: ApiCall) => Partial<Order>): Handler =>
  (call) => {
    const held = findRow(orders(call.db), call.body.id, '订单不存在');
    if (held.onCancel) {
      held.onCancel(held);
      return null;
    }
    if (!states.includes(held.combineState)) throw new ApiFailure('订单状态已变化');
    Object.assign(held, end(call), { state: 1, newFlag: 0 });
    logAction(call, held.id, action);
    return null;
  };

export const cancelOrder = ending([0, 1], '取消订单', ({ body }) => ({
  combineState: 3,
  closeTime: Date.now(),
  closeReason: body.closeReason ?? '',
}));

export const order: Handlers = {
  '/b/order/queryInfo': reading(orders, '订单不存在'),
  '/b/order/complete': ending([1], '完成订单', () => ({
    combineState: 2,
    completeTime: Date.now(),
  })),
};
