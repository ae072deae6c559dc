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

test.each([
  ['the host', 'android', '4.0.6', []],
  ['the back end', 'android', '4.0.6', ['util.createQRCode']],
  ['the back end', 'android', '4.0.5', []],
  ['the back end', 'ios', '4.2.0', []],
] as const)('%s draws a code: %s %s without %j', async (draws, os, version, lack) => {
  start(os, version, [...lack]);
  await expect(util.createQRCode('https://www.example.com', 100)).resolves.toMatch(/^https:/);
  expect(phone.callsOf('util.createQRCode')).toHaveLength(draws === 'the host' ? 1 : 0);
});

test('what cannot be done fails at once', async () => {
  start('ios');
  await expect(util.createQRCode('', 100)).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('URL不能为空');
  await expect(util.decodeQrCode('https://a.example/1.png')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('ios暂不支持');
  await expect(util.getNetConfig()).rejects.toBeUndefined();
  start('android', '4.0.5');
  await expect(util.decodeQrCode('https://a.example/1.png')).rejects.toBeUndefined();
});
