/*
 * Drives the legal-advice screens on a simulated phone with a simulated back end. Each test opens
 * a route, taps by visible text, lets time pass, and then checks the screen, the toasts or the
 * recorded requests. Some tests change the back end's state or answers halfway, so the order of
 * their steps is part of what they check.
 */
import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  reachEnd,
  shown,
  tap,
  toasts,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { goBack } from '../../services/navigation/navigation';
import { navigationRef } from '../../services/navigation/navigationRef';
import { clockText } from './consultation';

const ORDER = '/b/order/createResource';
const QUERY = '/b/lawyer/query';
const BIND = '/b/lawyer/bind';

/**
 * Replaces just the answer to the lawyer query. info is spread last, so a field in it wins over
 * the default, the whole lawyerList included.
 */
const answering = (info: object, call?: object) => ({
  answers: {
    [QUERY]: () => ({
      num: 2,
      price: 49.9,
      minBuyNum: 3,
      selfPhone: '13800000001',
      lawyerList: [{ id: 7, name: '徐律师', call }],
      ...info,
    }),
  },
});

// No value means an unknown time and gives dashes, while 0 is a real time. 90,061 seconds are 25 ×
// 3600 + 61, so the hours run on past 24 and the rest is one minute and one second.
test.each([
  [undefined, '--:--:--'],
  [0, '00:00:00'],
  [59, '00:00:59'],
  // A day more is no hour.
  [90_061, '25:01:01'],
])('%s seconds read %s', (seconds, text) => expect(clockText(seconds)).toBe(text));

// The first binding fails, and the call has to be started again from its button.
test('a call is bound, dialled until its end and cancelled', async () => {
  const backend = await openScreen('LegalAdvice');
  await tap('拨打');
  backend.state = 'error';
  await tap('确定');
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  backend.state = 'ok';
  await tap('拨打');
  await tap('确定');
  // The failed attempt was sent too and stands at index 0, so index 1 is the one that succeeded.
  expect(backend.bodiesTo(BIND)[1]).toEqual({ id: 810001, phone: '13800000001' });
  await after(1000);
  // The last digit is left open, so any remaining time from 29:50 to 29:59 passes.
  expect(screen.getByText(/^00:29:5\d$/)).toBeTruthy();

  await tap('取消咨询');
  await tap('确定');
  expect(screen.queryByText('取消咨询')).toBeNull();
  // The device holds a mark from before, so that the review is only told of.
  await tap('返还次数审核中…');
  expect(screen.getByText('取消进行审核，次数预计在2小时左右返还。')).toBeTruthy();
  // Tapping the review notice must not cancel again: the one request comes from the confirmation
  // before it.
  expect(backend.requestsTo('/b/lawyer/cancel')).toHaveLength(1);
});

// The page and the sheet must agree on the sum: 49.9 × 3 gives 149.7. The order then has to carry
// the same 3 as buyNum.
test('the number that is shown is bought and paid', async () => {
  const backend = await openScreen('LegalAdvice', undefined, answering({ num: 0 }));
  expect(screen.getByText(/149\.7元\/3次/)).toBeTruthy();
  await tap('拨打');
  expect(screen.getByText('没有可用次数，请先充值')).toBeTruthy();
  expect(screen.getByText('¥149.7 / 3次')).toBeTruthy();
  await tap('确定');
  expect(backend.bodiesTo(ORDER)).toEqual([
    expect.objectContaining({ productId: 'lawyer-consultation-1', buyNum: 3, wayId: 5 }),
  ]);
  expect(toasts()).toEqual(['支付成功']);
  await after(1000);
  // One query comes from opening the screen, the second follows the payment to fetch the new
  // number.
  expect(backend.requestsTo(QUERY)).toHaveLength(2);
});

// The device information never arrives here, so the payment can go ahead only if the wait for it
// is given up. The long time on the last tap leaves room for that.
test('a host that does not tell which app it is takes the payment all the same', async () => {
  await openScreen('LegalAdvice', undefined, { os: 'ios' });
  phone.answers['base.getDeviceInfo'] = () => new Promise(() => {});
  await tap('充值');
  await tap('确定', 10_000);
  expect(shown().name).toBe('Webview');
});

// The payment fails on the phone, yet the back end counts it later. The answer is swapped while
// the records are open, so the 6 can come only from a query made at the return.
test('consultations whose payment was booked late are counted at the return', async () => {
  const backend = await openScreen('LegalAdvice', undefined, answering({ num: 3 }));
  phone.failures['pay.wxpay'] = '支付失败';
  await tap('充值');
  await tap('确定');
  await tap('购买记录');
  Object.assign(backend.answers, answering({ num: 6 }).answers);
  await after(1000);
  await tap('返回');
  screen.getByText('6');
});

// The flag is set with the screen already open, which is why the purchase button is still there at
// first and gone after the next tap.
test('a review of the app sees no purchase, but can still call', async () => {
  await openScreen('LegalAdvice', undefined, { os: 'ios' });
  expect(screen.getByText('充值')).toBeTruthy();
  globalValueConfig.iosReview = true;
  await tap('拨打');
  expect(screen.queryByText('充值')).toBeNull();
  expect(screen.getByText(/系统会自动向律师拨打虚拟电话/)).toBeTruthy();
});

// After the failed load, the tap on the call button fetches the lawyer and shows the name, but
// must not bind a call yet.
test('a lawyer who could not be loaded is asked for again, and nobody else is called', async () => {
  const backend = await openScreen('LegalAdvice', undefined, { state: 'error' });
  expect(toasts()).toContain('查询律师信息失败');
  backend.state = 'ok';
  await tap('拨打');
  expect(screen.getByText('徐文清律师')).toBeTruthy();
  expect(backend.requestsTo(BIND)).toHaveLength(0);
});

// The empty list replaces the default lawyer, so the tap has no one to call and has to lead to the
// purchase sheet.
test('without a lawyer, consultations can still be bought', async () => {
  await openScreen('LegalAdvice', undefined, answering({ num: 0, lawyerList: [] }));
  await tap('拨打');
  expect(screen.getByText('没有可用次数，请先充值')).toBeTruthy();
});

// The test keeps the resolve function and so decides when the binding is answered: after the user
// went back. By then the lawyer must not be queried again, and the loading sign must be hidden.
test('an answer that finds the screen left covers none of the others', async () => {
  let answer = () => {};
  const backend = await openScreen('LegalAdvice', undefined, {
    answers: { [BIND]: () => new Promise<void>((resolve) => (answer = resolve)) },
  });
  await tap('拨打');
  await tap('确定');
  await after(500, () => goBack(navigationRef as never));
  expect(shown().name).toBe('EmptyPageHint');
  await after(5000, () => answer());
  expect(backend.requestsTo(QUERY)).toHaveLength(1);
  expect(phone.callsOf('extra.showLoading').at(-1)).toMatchObject([{ type: 'hideLoading' }]);
});

// Pages count from 0. The end is reached four times, but just pages 1 and 2 are added to the first
// one.
test('all records come, and no page after the last', async () => {
  const backend = await openScreen('LegalAdvice');
  await tap('购买记录');
  expect(shown().name).toBe('LegalAdviceRecordList');
  for (const _ of [1, 2, 3, 4]) await reachEnd();
  expect(backend.bodiesTo('/b/lawyer/recordList').map(({ pageNum }) => pageNum)).toEqual([0, 1, 2]);
});
