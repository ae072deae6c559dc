import { NativeModules } from 'react-native';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { callHost, hostOperation, tellHost } from './hostCall';
import { onHostEvent } from './hostEvents';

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
  await jest.advanceTimersByTimeAsync(600_000);
  expect(end).toHaveBeenCalledTimes(way === 'waits for' ? 0 : 1);
});

test('a mistake of the host names itself, and the operation counts as missing from then on', async () => {
  startPhone('android');
  // The toolkit throws for an operation that was written with a promise in place of the callback.
  const refuse = () => {
    throw new Error('called with 2 arguments, expected 1');
  };
  jest.spyOn(NativeModules, 'map', 'get').mockReturnValue({ view: refuse });
  const told = jest.spyOn(console, 'error').mockImplementation();
  const start = { longitude: 0, latitude: 0, city: '', address: '' };
  await expect(callHost('map', 'view', start)).rejects.toThrow(
    '当前版本不支持该功能，请升级到最新版本APP',
  );
  tellHost('map', 'view', start);
  expect(told.mock.calls).toEqual([
    ["The host's map.view failed: called with 2 arguments, expected 1"],
  ]);
  expect(hostOperation('map', 'view')).toBeUndefined();
});

test('a module that cannot be built, or listened to, ends nothing but itself', () => {
  startPhone('ios');
  const refuse = () => {
    throw new Error('broken');
  };
  jest.spyOn(NativeModules, 'AIApi', 'get').mockImplementation(refuse);
  const teller = { addListener: refuse, removeListeners: refuse };
  jest.spyOn(NativeModules, 'VeltoNotification', 'get').mockReturnValue(teller);
  const told = jest.spyOn(console, 'error').mockImplementation();
  onHostEvent('speechRecognition', () => {})();
  onHostEvent('iOSPushNotification', () => {})();
  expect(told.mock.calls).toEqual([
    ["The host's AIApi failed: broken"],
    ["The host's VeltoNotification.addListener failed: broken"],
  ]);
});
