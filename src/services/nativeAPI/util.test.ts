import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { initialConfig } from '../request/defaultConfig';
import { util } from './util';

function start(os: PhoneOS, version?: string) {
  startPhone(os, version ? { version } : {});
  initialConfig({ defaultReqHeader: { Authorization: 'sample' } });
}

test.each([
  ['android', '4.0.6', 'util.createQRCode'],
  ['android', '4.0.5', undefined],
  ['ios', '4.2.0', undefined],
] as const)('%s host %s draws a code with %s', async (os, version, operation) => {
  start(os, version);
  await expect(util.createQRCode('https://www.example.com', 100)).resolves.toMatch(/^https:/);
  expect(phone.callsOf('util.createQRCode')).toHaveLength(operation ? 1 : 0);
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
