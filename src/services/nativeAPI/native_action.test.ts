import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { nativeAPI } from '../../published/nativeAPI';
import { cache } from './cache';
import { record } from './record';

const { native_action } = nativeAPI;

test.each([
  ['android', [], '{"id":1}', 'micro.closeAndReturnParam', [{ value: '{"id":1}' }]],
  ['android', [], ' ', 'micro.close', []],
  ['android', ['micro.closeAndReturnParam'], '{"id":1}', 'micro.close', []],
  ['ios', [], '{"id":1}', 'micro.close', []],
] as const)('leaving on %s without %j and with %j calls %s', (os, lack, value, operation, args) => {
  startPhone(os, { lack: [...lack] });
  native_action.closeRNPage(value);
  expect(phone.calls).toEqual([{ operation, args }]);
});

test('a page of the host answers its caller, and a web page needs a plain address', async () => {
  startPhone('android');
  phone.answers['extra.openUri'] = { value: '汉族' };
  const answered = await new Promise((resolve) =>
    native_action.openNative('SelectNation', {}, (...answer) => resolve(answer)),
  );
  expect(answered).toEqual([undefined, { value: '汉族' }]);
  expect(phone.callsOf('extra.openUri')).toEqual([[{ key: 'NTSelectNation', value: {} }]]);

  await expect(native_action.openH5('HTTPS://www.example.com', '')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('打开地址不合法');
  expect(phone.callsOf('extra.openUri')).toHaveLength(1);
});

test('the host’s log gets no login token', () => {
  startPhone('android');
  record.log('打开 https://www.example.com/?token=secret-1');
  record.error('{"token":"secret-1"}');
  record.error(undefined);
  expect(phone.callsOf('extra.logRecord')).toMatchObject([[{ type: 'info' }]]);
  expect(phone.callsOf('extra.recordError')).toMatchObject([
    [{ showDialog: false }],
    [{ errorInfo: '' }],
  ]);
  expect(JSON.stringify(phone.calls)).not.toContain('secret-1');
});

test('the session cache of a failing host holds nothing', async () => {
  startPhone('android');
  cache.sessionSet('key', { id: 1 });
  expect(await new Promise((resolve) => cache.sessionGet('key', resolve))).toEqual({ id: 1 });
  phone.failures['session.get'] = { error: '读取失败' };
  expect(await new Promise((resolve) => cache.sessionGet('key', resolve))).toBeUndefined();
});
