/*
 * Checks which side draws or reads a QR code, host or back end, depending on platform, host
 * version, the operations at hand and the answer.
 */
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { nativeAPI } from '../../published/nativeAPI';
import { initialConfig } from '../request/defaultConfig';

const { util } = nativeAPI;

function start(os: PhoneOS, version = '4.2.0', lack: string[] = []) {
  startPhone(os, { version, lack });
  initialConfig({ defaultReqHeader: { Authorization: 'sample' } });
}

// The host draws only where all three hold: Android, a version that passes the gate, and the
// operation present; each later row breaks one of them.
test.each([
  ['the host', 'android', '4.0.6', []],
  ['the back end', 'android', '4.0.6', ['util.createQRCode']],
  ['the back end', 'android', '4.0.5', []],
  ['the back end', 'ios', '4.2.0', []],
] as const)('%s draws a code: %s %s without %j', async (draws, os, version, lack) => {
  start(os, version, [...lack]);
  await expect(util.createQRCode('https://www.example.com', 100)).resolves.toMatch(/^https:/);
  // Both sides give an https address, so only the recorded call tells who drew it.
  expect(phone.callsOf('util.createQRCode')).toHaveLength(draws === 'the host' ? 1 : 0);
});

test.each([
  ['a host that never answers', () => new Promise(() => {}), '操作超时，请重试'],
  ['an answer without a value', {}, '没有识别出二维码，请换一张图片'],
])('%s: the back end draws the code, and none is read', async (_, answer, reason) => {
  jest.useFakeTimers();
  start('android');
  phone.answers['util.createQRCode'] = phone.answers['util.decodeQrCode'] = answer;
  const drawn = util.createQRCode('https://www.example.com', 100);
  // Caught at once, because the rejection comes while the timers are advanced, before anything
  // awaits it.
  const read = util.decodeQrCode('https://a.example/1.png').catch((reason) => reason);
  // Forty seconds outlast the host call's time limit, so the silent host ends in a timeout
  // failure.
  await jest.advanceTimersByTimeAsync(40_000);
  jest.useRealTimers();
  expect([await drawn, await read]).toEqual([expect.stringMatching(/^https:/), reason]);
});

test('what cannot be done fails at once', async () => {
  start('ios');
  await expect(util.createQRCode('', 100)).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('URL不能为空');
  await expect(util.decodeQrCode('https://a.example/1.png')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('ios暂不支持');
  await expect(util.getNetConfig()).rejects.toBeUndefined();
  // This version is below the gate, so `hostCan` is false and reading is refused without asking
  // the host.
  start('android', '4.0.5');
  await expect(util.decodeQrCode('https://a.example/1.png')).rejects.toBeUndefined();
});
