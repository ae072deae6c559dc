import { AppState } from 'react-native';
import { appConfig } from '../../config/appConfig';
import { Failure, failureOf, unlessStale } from '../failure';
import { callHost } from '../host/hostCall';
import type { WechatPayment } from '../host/hostModules';
import { isSame } from '../values/isSame';
import { MessageTips } from '../feedback/MessageTips';
import { openPaymentPage } from '../nativeAPI/pay';
import type { Navigation } from '../navigation/navigation';
import { lackOf } from '../navigation/otherStack';
import { appTool } from '../publicTool/appTool';
import { given } from '../request/envelope';
import { ask, change } from '../request/request';
import type { Id, Sent } from '../request/sent';
import { onReturn } from '../navigation/onReturn';
import { whileItHolds } from '../login/session';
import { tellWords } from '../feedback/tellFailure';
import { isEmpty } from '../values/checks';

export interface PayResult {
  /** A payment page, in place of the fields of an app payment. */
  h5Url?: string;
  appid?: string;
  packageName?: string;
  [field: string]: unknown;
}

const BALANCE_PAY_WAY = 1;
const HOST_PAY_WAY = 5;
const COMMON_PAY_WAY = 10;
export const PAYMENT_FAILED = '支付失败';
/** A further tap finds the order, and asks before it pays what may be paid. */
export const UNCERTAIN = '未收到支付结果。已付款的稍后会更新，未付款的再次点击可继续支付';

/** Milliseconds before each question whether an order is paid: the back end may hear of it later than the phone. */
const SOON = [1500, 1500];
/** The same once the user waits for it no more. */
const LATER = [11_000, 30_000];

/** Milliseconds in which a user may come and go between the module and WeChat before he pays. */
const PAYING = 15 * 60_000;

/** Fails when somebody else is signed in by then. */
const wait = (milliseconds: number) =>
  whileItHolds(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));

/** Whether the company's pack or balance covers a paid service. `unitPrice` is in fen, as the balance. */
export async function queryPackage(
  productId: Id,
  isPack: boolean,
  count: number,
  unitPrice: number,
): Promise<'deduction' | 'pay'> {
  const held = await ask<{ remainNum?: number; balance?: number } | null>(
    '/b/resourceCenter/queryResPackAndBalance',
    { productId, isPack: isPack ? 1 : 0 },
  );
  // What could not be read is no empty account.
  const { remainNum, balance } = given(held);
  const isCovered = Number(remainNum ?? 0) >= count || Number(balance ?? 0) >= count * unitPrice;
  return isCovered ? 'deduction' : 'pay';
}

/**
 * Orders so many of a paid service, with what the service itself asks for. Gives the
 * order's id; an answer without one fails in the service's own words.
 */
export async function orderResource(
  productId: Id,
  buyNum: number,
  form?: object,
  failed = PAYMENT_FAILED,
): Promise<Id> {
  const order = await change<{ id?: Id | null } | null>('/b/order/createResource', {
    productId,
    buyNum,
    appId: appTool.getWxConfigInfo().wxAppId,
    wayId: HOST_PAY_WAY,
    ...form,
  });
  if (!order?.id) throw new Failure(failed);
  return order.id;
}

/**
 * What WeChat needs to have the order paid, or the page where it is paid. For a `payer` whose stack
 * can't show a page none is made.
 */
export async function preparePayment(orderId: Id, payer?: Payer): Promise<PayResult> {
  const shop = await appTool.getShopInfo().catch(
    unlessStale(() => {
      throw new Failure('查询店铺详情失败,请稍后重试');
    }),
  );
  const { wxAppId } = appTool.getWxConfigInfo();
  const appId = isEmpty(wxAppId) ? appConfig.wxAppId : wxAppId;
  const build = (wayId: number) =>
    change<{ payResult?: PayResult } | null>('/core/pay/buildOrder', {
      appId,
      orderId,
      wayId,
    });
  const buildCommon = (failure?: Failure) => {
    const lack = payer && lackOf(payer, 'Webview');
    if (lack) throw failure ?? lack;
    return build(COMMON_PAY_WAY);
  };
  const order = await appTool.isZ00001OrHVRPackage(shop.packageName).then(
    () => build(HOST_PAY_WAY).catch(unlessStale(buildCommon)),
    () => buildCommon(),
  );
  if (!order?.payResult) throw new Failure(PAYMENT_FAILED);
  return order.payResult;
}

/** Pays an existing order from the company's account on the platform. */
export const payFromBalance = (orderId: Id) =>
  change('/core/pay/buildOrder', {
    appId: appTool.getWxConfigInfo().wxAppId,
    orderId,
    wayId: BALANCE_PAY_WAY,
  }).catch((failure) => {
    throw failureOf(failure).lostChange ? new Failure(UNCERTAIN) : failure;
  });

const CANCELLED = 3;
const DELETED_EXAM = 5;

interface OrderState {
  payState: number;
  combineState: number;
  /** Of an exam order, spelled as the back end does. */
  certOrderSate: number;
  payCash: number;
}

/** How an order stands. */
export async function queryPayment(orderId: Id) {
  const order = given(await ask<Sent<OrderState> | null>('/b/order/queryInfo', { id: orderId }));
  const isEnded =
    isSame(order.combineState, CANCELLED) || isSame(order.certOrderSate, DELETED_EXAM);
  return {
    // What was given back still counts as paid there.
    isPaid: !isEnded && isSame(order.payState, 1),
    isEnded,
    /** In fen. */
    sum: order.payCash ?? undefined,
  };
}

async function isPaidWithin(pauses: number[], orderId: Id): Promise<boolean> {
  for (const pause of pauses) {
    await wait(pause);
    const order = await queryPayment(orderId).catch(unlessStale(() => undefined));
    if (order?.isPaid) return true;
  }
  return false;
}

/** Asks on once the user has read that nothing is known yet. */
export const isPaidLater = (orderId: Id): Promise<boolean> => isPaidWithin(LATER, orderId);

/** For what does not tell how the payment ended. */
async function waitForPayment(orderId: Id): Promise<void> {
  const endLoading = MessageTips.showLoading();
  const isPaid = await isPaidWithin(SOON, orderId).finally(endLoading);
  if (!isPaid) throw new Failure(UNCERTAIN);
}

/**
 * Has the user pay in WeChat's app. Some hosts never answer for that, so the back end is asked as
 * well, at each return of the user: he may only have looked into the app before he pays.
 */
const payInWechat = (orderId: Id, payInfo: WechatPayment) =>
  new Promise<void>((resolve, reject) => {
    const since = Date.now();
    /** The user knows how it stands. */
    let isTold = false;

    async function askBackEnd() {
      // After that long this return is the last to be asked about.
      if (Date.now() - since > PAYING) stop();
      if (!(await isPaidWithin(SOON, orderId))) {
        if (!isTold && AppState.currentState !== 'background') {
          isTold = true;
          tellWords(UNCERTAIN);
        }
        if (!(await isPaidLater(orderId))) return;
      }
      stop();
      resolve();
    }

    const stop = onReturn(() => void askBackEnd().catch(reject));
    callHost('pay', 'wxpay', { payInfo })
      .finally(() => {
        isTold = true;
        stop();
      })
      .then(() => resolve(), reject);
  });

export type Payer = Pick<Navigation, 'navigate' | 'addListener'>;

/** Has the user pay in WeChat's app or on a payment page. How it ended is told by whoever asked for it. */
export async function payPrepared(
  navigation: Payer,
  orderId: Id,
  payResult: PayResult,
): Promise<void> {
  const { h5Url, packageName, appid } = payResult;
  if (h5Url) {
    await openPaymentPage(navigation, h5Url);
    await waitForPayment(orderId);
  } else {
    const payInfo = { ...payResult, package: packageName, sign: appid };
    await payInWechat(orderId, payInfo).catch(
      unlessStale((failure) => {
        // Without a word it may as well have succeeded.
        if (failure.message) throw failure;
        return waitForPayment(orderId);
      }),
    );
  }
}
