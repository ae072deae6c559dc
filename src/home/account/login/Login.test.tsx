import { fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { BackendState } from '../../../../simulator/backend/server';
import {
  after,
  openScreen,
  routes,
  tap,
  toasts,
  turnApp,
  type,
} from '../../../../simulator/phone/openScreen';
import { phone, type PhoneOS } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { Image } from '../../../look/primitives';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { deviceStorage } from '../../../services/login/deviceStorage';

/** Stands on the form of a phone that has seen the guide. */
async function openForm({
  lastAccount = '',
  os = 'android' as PhoneOS,
  state = 'ok' as BackendState,
} = {}) {
  const backend = startPhone(os, { token: '' });
  await deviceStorage.set('launchStorageKey', 'true');
  await deviceStorage.set('phoneStorageKey', lastAccount);
  return openScreen('Login', undefined, { backend, state, below: [] });
}

test('the guide comes until it was finished once', async () => {
  await openScreen('Login', undefined, { token: '' });
  expect(screen.queryByText('登录')).toBeNull();
  await after(0, () => screen.getByLabelText('进入登录').props.onClick());
  screen.getByText('登录');
  expect(await deviceStorage.get('launchStorageKey')).toBe('true');
});

test('the guide waits while an iPhone asks whether the app may use the network', async () => {
  await openScreen('Login', undefined, { token: '', os: 'ios' });
  const failPicture = () =>
    fireEvent(screen.UNSAFE_getAllByType(Image)[0]!, 'error', { nativeEvent: {} });
  AppState.currentState = 'inactive';
  await after(5000, failPicture);
  expect(screen.queryByText('登录')).toBeNull();
  AppState.currentState = 'active';
  await turnApp('active');
  await after(5000);
  expect(screen.queryByText('登录')).toBeNull();
  await after(5000, failPicture);
  screen.getByText('登录');
});

test('who comes back to the form finds it as he left it', async () => {
  await openForm({ state: 'error' });
  await type('请输入您的账号', '王店长');
  // A full phone keeps nothing.
  await deviceStorage.set('launchStorageKey', '');
  await tap('忘记密码?');
  phone.calls = [];
  await tap('返回');
  await after(3000);
  screen.getByDisplayValue('王店长');
  expect([toasts(), phone.callsOf('extra.showLoading')]).toEqual([[], []]);
});

test('the company stands above the form once the phone lets the module into the network', async () => {
  const backend = await openForm({ state: 'offline' });
  await turnApp('inactive');
  backend.state = 'ok';
  await turnApp('active');
  await after(1000);
  screen.getByText('安心到家家政');
});

test('a password logs in once and leads to Home alone', async () => {
  const backend = await openForm();
  screen.getByText('安心到家家政');
  await type('请输入您的账号', '王店长');
  screen.getByRole('button', { name: '登录', disabled: true });

  await type('请输入密码', 'wrong');
  await tap('登录');
  expect(toasts()).toEqual(['账号或密码错误']);
  screen.getByDisplayValue('王店长');

  await type('请输入密码', 'Sample123');
  await tap('登录', 0);
  await tap('登录', 900);
  expect(backend.requestsTo('/core/oauth/nameLogin')).toHaveLength(2);
  expect(routes()).toEqual(['Login']);
  await after(200);
  expect(routes()).toEqual(['Home']);
  expect(globalValueConfig.userInfo?.name).toBe('王店长');
  expect(await deviceStorage.get('phoneStorageKey')).toBe('王店长');
});

test('blanks may stand in a name while it is typed, and go out where they belong to it', async () => {
  const backend = await openForm();
  // A keyboard for Chinese shows the sounds of a name like this.
  await type('请输入您的账号', 'wang dian');
  screen.getByDisplayValue('wang dian');
  await type('请输入密码', 'Sample123');
  for (const name of ['Anna Li ', '王丽（西湖）', 'a—b', '138 0000 0001 ']) {
    await type('请输入您的账号', name);
    await tap('登录');
  }
  const sent = backend.bodiesTo('/core/oauth/nameLogin').map(({ loginName }) => loginName);
  expect(sent).toEqual(['Anna Li', '王丽（西湖）', 'a—b', '13800000001']);
  expect(await deviceStorage.get('phoneStorageKey')).toBe('13800000001');
});

test('an SMS code logs in', async () => {
  const backend = await openForm({ lastAccount: '1380000000' });
  await type('请输入密码', 'secret');
  await tap('验证码登录');
  await type('请输入验证码', '1');
  await tap('登录');
  await tap('获取验证码');
  expect(toasts()).toEqual(['请输入正确的手机号', '请输入正确的手机号']);

  await type('请输入您的手机号', '13800000001');
  await tap('获取验证码');
  await tap('60s');
  expect(backend.requestsTo('/core/verify/appSend')).toHaveLength(1);
  await after(59_000);
  screen.getByText('获取验证码');

  await type('请输入验证码', `${backend.lastSmsCode}7`);
  await tap('登录');
  expect(toasts().at(-1)).toBe('验证码最多6位');
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('登录', 1500);
  expect(routes()).toEqual(['Home']);
});

test("the product's own iOS app serves every company", async () => {
  const backend = await openForm({ os: 'ios', lastAccount: '13800000001' });
  expect(backend.requestsTo('/b/company/queryById')).toHaveLength(0);
  expect(screen.queryByText('验证码登录')).toBeNull();
  await type('请输入密码', 'Sample123');
  await tap('登录');
  expect(backend.requestsTo('/core/oauth/nameLogin')[0]!.body).toMatchObject({ companyId: '' });
  // The host's own pages are about whoever logs in.
  expect(phone.callsOf('base.saveUserInfo')).toMatchObject([[{ id: 'E1001' }]]);
  await after(1000);
  expect(routes()).toEqual(['Home']);
});

test.each(['empty', 'error', 'offline'] as const)('%s: what was typed stays', async (state) => {
  const backend = await openForm({ state, lastAccount: '13800000001' });
  await type('请输入密码', 'Sample123');
  // Until the user has read why the company's card is missing.
  await after(1000);
  phone.calls = [];
  await tap('登录');
  await tap('登录');
  expect(toasts()).toHaveLength(2);
  expect(backend.requestsTo('/core/oauth/nameLogin')).toHaveLength(2);
  screen.getByDisplayValue('Sample123');
  expect(routes()).toEqual(['Login']);
});
