import { screen } from '@testing-library/react-native';
import { phone } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { globalValueConfig } from '../../../services/config/globalValueConfig';
import { deviceStorage } from '../../../services/deviceStorage';
import { after, openStack, routes, tap, toasts, type } from '../testStack';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function openForm(lastAccount?: string) {
  await deviceStorage.set('launchStorageKey', 'true');
  if (lastAccount) await deviceStorage.set('phoneStorageKey', lastAccount);
  await openStack('Login');
}

test('the guide comes until it was finished once', async () => {
  startPhone('android');
  await openStack('Login');
  expect(screen.queryByText('登录')).toBeNull();
  await after(0, () => screen.getByLabelText('进入登录').props.onClick());
  screen.getByText('登录');
  expect(await deviceStorage.get('launchStorageKey')).toBe('true');
});

test('a password logs in once and leads to Home alone', async () => {
  const backend = startPhone('android');
  await deviceStorage.set('StaffSelectCache', '[]');
  await openForm();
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
  expect(await deviceStorage.get('StaffSelectCache')).toBeNull();
});

test('an SMS code logs in', async () => {
  const backend = startPhone('android');
  await openForm('1380000000');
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

  await type('请输入验证码', backend.lastSmsCode!);
  await tap('登录', 1500);
  expect(routes()).toEqual(['Home']);
});

test("the product's own iOS app serves every company", async () => {
  const backend = startPhone('ios');
  await openForm('13800000001');
  expect(backend.requestsTo('/b/company/queryById')).toHaveLength(0);
  expect(screen.queryByText('验证码登录')).toBeNull();
  await type('请输入密码', 'Sample123');
  await tap('登录');
  expect(backend.requestsTo('/core/oauth/nameLogin')[0]!.body).toMatchObject({ companyId: '' });
  await after(1000);
  expect(routes()).toEqual(['Home']);
});

test.each(['empty', 'error', 'offline'] as const)('%s: what was typed stays', async (state) => {
  const backend = startPhone('android');
  backend.state = state;
  await openForm('13800000001');
  await type('请输入密码', 'Sample123');
  phone.calls = [];
  await tap('登录');
  await tap('登录');
  expect(toasts()).toHaveLength(2);
  expect(backend.requestsTo('/core/oauth/nameLogin')).toHaveLength(2);
  screen.getByDisplayValue('Sample123');
  expect(routes()).toEqual(['Login']);
});
