/*
 * Answers the payment requests of the simulated backend. An order is looked up first and refused
 * when it already has a pay state. Paying from the platform balance settles it within the request,
 * whereas the other ways only return what the client needs to go on; the order then waits until
 * '/sim/pay' passes its id to payOrder.
 */
import { stored } from './database';
import { ApiFailure, withoutLogin, type Handlers } from './handlers';
import { orders, payOrder } from './order';
import { payFromPlatform, platformAccount } from './platformBook';
import { findRow } from './rows';

/** Uses left of the packs that the company has bought, by product. */
export const resourcePacks = stored(() => new Map<string, number>([['CX5', 3]]));

const WAY_BALANCE = 1;
const WAY_APP = 5;

export const payment: Handlers = {
  '/b/acct/queryPlatformBalance': ({ db }) => platformAccount(db),
  '/b/resourceCenter/queryResPackAndBalance': ({ db, body }) => ({
    remainNum: resourcePacks(db).get(String(body.productId)) ?? 0,
    balance: platformAccount(db).balance,
  }),

  '/core/pay/buildOrder': ({ db, body }) => {
    const order = findRow(orders(db), body.orderId, '订单不存在');
    if (order.payState) throw new ApiFailure('订单已支付');
    const way = Number(body.wayId);
    if (way === WAY_BALANCE) {
      // The money goes first: payFromPlatform throws when the balance is short, so payOrder is not
      // reached. With 1234500 fen on the account, an order of 1234501 stays unpaid.
      payFromPlatform(db, order.payCash, order.title ?? '');
      payOrder(db, order.id);
      return { payResult: {} };
    }
    if (way === WAY_APP) {
      return {
        payResult: {
          appid: body.appId,
          partnerid: '1000000000',
          prepayid: `wx${order.id}`,
          packageName: 'Sign=WXPay',
          noncestr: 'sample',
          timestamp: String(Math.floor(Date.now() / 1000)),
        },
      };
    }
    return { payResult: { h5Url: `sim://mobileWeb/wxpay.html?orderId=${order.id}` } };
  },

  /** The simulated WeChat, or the button of its payment page. */
  '/sim/pay': withoutLogin(({ db, body }) => {
    payOrder(db, body.orderId);
    return null;
  }),
};
