import { ApiFailure } from '../../../simulator/backend/handlers';
import type { Backend } from '../../../simulator/backend/server';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { globalValueConfig } from '../login/globalValueConfig';
import { orderPayAction } from '../../published/orderPayAction';
import { queryPackage } from './payment';

let backend: Backend;
let returnToScreen: () => void;
const navigation = {
  navigate: jest.fn(),
  addListener: (_: string, listener: (event: unknown) => void) => {
    returnToScreen = () => listener({});
    return () => {};
  },
};

const appPayment = { payResult: { appid: 'wx1', packageName: 'Sign=WXPay' } };
const paymentPage = { payResult: { h5Url: 'https://pay.example.com/1' } };
const wayIds = () =>
  backend.requestsTo('/core/pay/buildOrder').map(({ body }) => (body as { wayId: number }).wayId);

beforeEach(() => {
  backend = startPhone('android');
  backend.answers['/core/pay/buildOrder'] = () => appPayment;
});

test.each([
  [{ remainNum: 3, balance: 0 }, 'deduction'],
  [{ remainNum: 0, balance: 60 }, 'deduction'],
  [{ remainNum: 2, balance: 59 }, 'pay'],
])('%j is enough for 3 pieces at 20 fen: %s', async (held, result) => {
  backend.answers['/b/resourceCenter/queryResPackAndBalance'] = () => held;
  expect(await queryPackage(8, true, 3, 20)).toBe(result);
});

test('an account that could not be read is no empty one', async () => {
  backend.answers['/b/resourceCenter/queryResPackAndBalance'] = () => null;
  await expect(queryPackage(8, true, 3, 20)).rejects.toBeTruthy();
});

test('WeChat pays through the host', async () => {
  expect(await orderPayAction(navigation, 5)).toBe('支付成功');
  const payInfo = { ...appPayment.payResult, package: 'Sign=WXPay', sign: 'wx1' };
  expect(phone.callsOf('pay.wxpay')).toEqual([[{ payInfo }]]);
  expect(wayIds()).toEqual([5]);
});

test("the common way serves other hosts' shops, and where the first one fails", async () => {
  backend.answers['/core/pay/buildOrder'] = ({ body }) => {
    throw new ApiFailure(`way ${body.wayId}`);
  };
  await expect(orderPayAction(navigation, 5)).rejects.toEqual({ message: 'way 10', rescode: 500 });
  phone.package = 'default';
  globalValueConfig.shopInfo = { id: 'S1', packageName: 'com.example.own' };
  await expect(orderPayAction(navigation, 5)).rejects.toBeTruthy();
  expect(wayIds()).toEqual([5, 10, 10]);
});

test.each([
  ['paid at the second look', [0, '1'], true],
  ['never paid', [0, 0], false],
  ['unknown to the back end', [undefined, undefined], false],
])('a payment page that ends %s', async (_, states, isPaid) => {
  backend.answers['/core/pay/buildOrder'] = () => paymentPage;
  const left = [...states];
  backend.answers['/b/order/queryInfo'] = () => {
    const payState = left.shift();
    return payState === undefined ? null : { id: 5, payState };
  };
  const payment = orderPayAction(navigation, 5);
  const outcome = payment.then(
    () => true,
    () => false,
  );
  while (!navigation.navigate.mock.calls.length) await new Promise((go) => setTimeout(go, 5));
  jest.useFakeTimers();
  returnToScreen();
  await jest.advanceTimersByTimeAsync(2999);
  expect(backend.requestsTo('/b/order/queryInfo')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(backend.requestsTo('/b/order/queryInfo')).toHaveLength(2);
  expect(await outcome).toBe(isPaid);
  jest.useRealTimers();
  navigation.navigate.mockClear();
});

test('without a shop nothing is paid', async () => {
  backend.state = 'error';
  await expect(orderPayAction(navigation, 5)).rejects.toBe('查询店铺详情失败,请稍后重试');
  expect(wayIds()).toEqual([]);
});
