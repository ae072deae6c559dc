/*
 * Answers the shop's requests about cleaning orders: listing and counting them, entering one for a
 * client, taking payment, calling it off and editing details. The handlers change the order row in
 * place, so later requests read what earlier ones left there. Payment moves the money first, then
 * marks the order paid and then tells its visits, which copy the pay state from the order.
 * Cancelling works the other way round: visits and balance are touched only once the order itself
 * reads as cancelled.
 */
import { dayjs } from '../../src/services/values/dates';
import type { OrderSource } from '../../src/cleaning/orders/records';
import { isSame } from '../../src/services/values/isSame';
import { logAction } from './actionlog';
import { addClient, addresses, nameOfClient, payByBalance, refundBalance } from './cleaningClients';
import { bookVisits, cancelVisits } from './cleaningWork';
import { employees } from './company';
import { accountName } from './companyAccounts';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handler, type Handlers } from './handlers';
import { addOrder, cancelOrder, orders, payOrder, type Order } from './order';
import { adding, findRow, listing, matching, pageOf, type Filters } from './rows';
import { serviceItems, soldFor } from './serviceItems';
import { bookSale } from './shopBook';

/** Orders of the cleaning business, as the shop takes, prices and books them. Money is fen. */

const findOrder = (db: Database, id: any) => findRow(orders(db), id, '订单不存在');

/**
 * A function decides for itself whether a row fits, while a text names the order field that is
 * compared. Name and phone are joined with a space, so one search text can find either.
 */
const filters: Filters<Order> = {
  buyerUserNamePhone: (wanted, { buyerUserName, buyerUserPhone }) =>
    `${buyerUserName} ${buyerUserPhone}`.includes(wanted),
  orderType: 'orderType',
  combineState: 'combineState',
  newFlag: 'newFlag',
};

/** What the company itself buys is no cleaning order. */
const sold = (db: Database) => orders(db).filter(({ buyerUserId }) => buyerUserId);

/** A client whom nobody knew yet, with the address of the first order. */
function newClient(call: ApiCall): string {
  const { db, body } = call;
  // The client has to exist first, because its id becomes the address's customerId. In the address
  // the spread comes before the set fields, so an id sent along with the request is overwritten.
  const id = addClient(call, body);
  addresses(db).push({ ...body.address, id: newNumber(db), customerId: id, defaultFlag: 1 });
  return id;
}

/**
 * The first goods line alone decides the service and the quantity. An order for a service that is
 * no longer sold is refused before newClient runs, so the refusal leaves no new client behind.
 */
function createOrder(call: ApiCall): Order {
  const { db, body, user } = call;
  const [goods] = body.goodsList;
  const service = soldFor(db, goods?.priceId);
  if (!service) throw new ApiFailure('项目已下架，请重新选择');
  // Only a null or missing customerId creates a client; any other value is used as the buyer's id
  // as it stands.
  const buyerUserId = body.customerId ?? newClient(call);
  const isPackage = isSame(body.orderType, 2);
  // One project for each price inside a package, multiplied by the number of packages: a price
  // with num 3 in an order with buyNum 2 gives serviceNum 6. useNum starts at 0 and rises as
  // visits are booked.
  const projects = (service.packagePublishRelVoList ?? []).flatMap(({ name, priceList }) =>
    (priceList ?? []).map((price) => ({
      productId: soldFor(db, price.id)?.id,
      productName: name,
      productAttrValueName: price.attrContent,
      priceId: price.id,
      serviceNum: Number(price.num) * Number(goods.buyNum),
      useNum: 0,
    })),
  );
  // For a package, totalGoodsNum is the sum over its projects, so serviceNum 6 and 4 give 10;
  // otherwise it is the quantity bought. endOrder in cleaningWork compares usedGoodsNum with this
  // total to decide whether the order is finished, so both must count in the same unit.
  const order = addOrder(db, {
    title: service.name,
    orderType: Number(body.orderType),
    state: 0,
    isInsteadOrder: 1,
    newFlag: 1,
    buyerUserId,
    buyerUserName: body.name || nameOfClient(db, buyerUserId),
    buyerUserPhone: body.phone,
    orderAddress: { ...body.address, id: body.address.addressId },
    shopId: user.shopId,
    shopName: user.shopName,
    addUserName: user.name,
    productIds: service.id,
    projects: isPackage ? projects : undefined,
    goodsList: body.goodsList,
    orderGoodsList: [
      { productId: service.id, productName: service.name, buyNum: Number(goods.buyNum) },
    ],
    totalGoodsNum: isPackage
      ? projects.reduce((sum, { serviceNum }) => sum + serviceNum, 0)
      : Number(goods.buyNum),
    usedGoodsNum: 0,
    serviceOrderNum: 0,
    serviceRemark: body.serviceRemark,
    payRemark: body.payRemark,
    payType: body.payType,
    payTypeName: accountName(db, body.payType),
    channelNo: body.channelNo,
    orderSource: body.orderSource,
    saleCommission: body.saleCommission ?? 0,
    saleUserId: body.saleUserId || undefined,
    saleUserName: employees(db).find(({ id }) => id === body.saleUserId)?.name,
    totalAmount: body.payCash,
    payCash: body.payCash,
    serviceTime: body.serviceTime ? dayjs(body.serviceTime).valueOf() : undefined,
  });
  logAction(call, order.id, '代客下单');
  return order;
}

/**
 * Builds a handler that merges the fields returned by change into the order named by body.id and
 * logs the action. A field returned as undefined still overwrites the held value, so a request has
 * to send every field that its handler lists.
 */
const changing =
  (action: string, change: (call: ApiCall) => Partial<Order>): Handler =>
  (call) => {
    const order = findOrder(call.db, call.body.id);
    Object.assign(order, change(call));
    logAction(call, order.id, action);
    return null;
  };

const orderSources = stored<OrderSource[]>(() =>
  ['电话', '微信', '门店', '老客户介绍', '美团', '抖音'].map((content, index) => ({
    id: 7301 + index,
    content,
  })),
);

export const cleaningOrders: Handlers = {
  '/b/order/queryPageList': (call) => {
    // Paging comes first, so only the rows of one page are rebuilt. The rest pattern makes copies,
    // and the stored orders keep their orderAddress.
    const page = pageOf(matching(sold(call.db), filters, call), call.body);
    return {
      ...page,
      dataList: page.dataList.map(({ orderAddress, ...order }) => ({
        ...order,
        orderAddressVo: orderAddress,
      })),
    };
  },
  '/b/order/countStatistics': (call) => {
    // Told for all states, whichever of them is listed.
    const found = matching(sold(call.db), { ...filters, combineState: () => true }, call);
    // The states counted are 0 unpaid, 1 paid, 2 completed and 3 cancelled. newNum cuts across
    // them, since it looks at newFlag only.
    const count = (state: number) => found.filter((each) => each.combineState === state).length;
    return {
      totalNum: found.length,
      unpaidNum: count(0),
      paidNum: count(1),
      completedNum: count(2),
      cancelledNum: count(3),
      newNum: found.filter(({ newFlag }) => newFlag).length,
    };
  },
  '/b/order/createInsteadOrder': createOrder,
  '/b/order/updatePayInfo': changing('修改了支付信息', ({ db, body }) => ({
    payCash: Number(body.payCash),
    payRemark: body.payRemark,
    payType: body.payType,
    payTypeName: accountName(db, body.payType),
  })),
  '/core/pay/payOrderByOffline': (call) => {
    const order = findOrder(call.db, call.body.orderId);
    // Checked before any money moves, so a repeated request books no second sale.
    if (order.payState) throw new ApiFailure('订单已支付，请勿重复操作');
    // An order with a payType is booked as a sale on that account; one without is paid from the
    // client's balance.
    if (order.payType) {
      bookSale(call, {
        amount: order.payCash,
        itemName: order.title ?? '',
        payType: order.payType,
        userId: order.buyerUserId ?? '',
        userName: order.buyerUserName ?? '',
      });
    } else {
      payByBalance(call, order);
      order.payTypeName = '账户余额';
    }
    // Has to come before bookVisits, which copies payState from the order to its visits.
    payOrder(call.db, order.id);
    bookVisits(call.db, order);
    // Fen are told as yuan here: a payCash of 12800 is logged as 128.
    logAction(call, order.id, `收款${order.payCash / 100}元`);
    return null;
  },
  '/b/order/cancel': async (call) => {
    await cancelOrder(call);
    const order = findOrder(call.db, call.body.id);
    // If the order did not end up in state 3, its visits stay planned and nothing is refunded.
    if (order.combineState !== 3) return null;
    cancelVisits(call.db, order);
    refundBalance(call, order);
    return null;
  },
  '/b/order/updateAdditionalInfo': changing('更新了附加信息', ({ db, body }) => ({
    channelNo: body.channelNo,
    saleCommission: body.saleCommission,
    orderSource: body.orderSource,
    saleUserId: body.saleUserId,
    saleUserName: employees(db).find(({ id }) => id === body.saleUserId)?.name,
    commissionPayType: body.commissionPayType,
    commissionPayTypeName: accountName(db, body.commissionPayType),
  })),
  '/b/order/updateServiceRemark': changing('修改了服务提醒', ({ body }) => ({
    serviceRemark: body.serviceRemark,
  })),
  '/b/order/updateAfterSaleRemark': changing('修改了售后备注', ({ body }) => ({
    afterSaleRemark: body.afterSaleRemark,
  })),
  '/b/ordergoods/queryListByOrderId': ({ db, body }) => {
    const { goodsList, productIds, orderGoodsList } = findOrder(db, body.id);
    const [line] = (goodsList as { priceId: number }[] | undefined) ?? [];
    const service = serviceItems(db).find(({ id }) => isSame(id, productIds));
    // Takes the price that was ordered, or the service's first price when that one is not found.
    // Without a service or a price the answer is an empty list.
    const price =
      service?.priceList.find(({ id }) => isSame(id, line?.priceId)) ?? service?.priceList[0];
    return service && price
      ? [
          {
            ...price,
            priceId: price.id,
            buyNum: orderGoodsList?.[0]?.buyNum,
            productName: service.name,
          },
        ]
      : [];
  },

  '/b/cleanordersource/queryPageList': listing(orderSources, {}, { pageSize: 500 }),
  '/b/cleanordersource/add': adding(orderSources),
};
