import { startPhone } from '../../../simulator/phone/testPhone';
import { decrypt } from '../../../simulator/backend/keys';
import { appConfig } from '../../config/appConfig';
import { encrypt } from './encrypt';

beforeEach(() => {
  startPhone('android');
});

test.each(['a', 'Sample123', '密码 1', 'x'.repeat(117), '密'.repeat(39)])(
  'the back end reads %s, encrypted anew each time',
  (text) => {
    const secret = encrypt(text);
    expect(decrypt(secret)).toBe(text);
    expect(encrypt(text)).not.toBe(secret);
  },
);

test.each(['x'.repeat(118), '密'.repeat(40)])('one block holds no more: %s', (text) => {
  expect(() => encrypt(text)).toThrow('密码过长');
});

test('nothing is encrypted without a key', () => {
  appConfig.publicKey = '';
  expect(() => encrypt('a')).toThrow('暂时无法操作');
  appConfig.publicKey = 'no key';
  expect(() => encrypt('a')).toThrow('暂时无法操作');
});
