/*
 * Checks with fake time which silent hosts `callHost` gives up on, and which it leaves pending
 * because their user may still be busy.
 */
import { phone } from '../../simulator/phone/phone';
import { startPhone } from '../../simulator/phone/testPhone';
import { callHost } from './hostCall';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['ends without', 'extra.getVersion', () => callHost('extra', 'getVersion', {})],
  ['ends without', 'session.get', () => callHost('session', 'get', { key: 'a' })],
  ['waits for', 'util.photo', () => callHost('util', 'photo', {})],
  ['waits for', 'pay.wxpay', () => callHost('pay', 'wxpay', { payInfo: {} })],
])('a call %s an answer that never comes: %s', async (way, operation, call) => {
  startPhone('android');
  phone.answers[operation] = () => new Promise(() => {});
  const end = jest.fn();
  call().catch(end);
  // Ten minutes, far past the 5 seconds that `patience` grants `getVersion` and `session.get`; the
  // other two have no entry, so no timer rejects them.
  await jest.advanceTimersByTimeAsync(600_000);
  expect(end).toHaveBeenCalledTimes(way === 'waits for' ? 0 : 1);
});
