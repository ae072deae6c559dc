import { screen } from '@testing-library/react-native';
import { after, openScreen, routes, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { deviceStorage } from '../../services/login/deviceStorage';

const isDisabled = (name: string) => !!screen.queryByRole('button', { name, disabled: true });

test('a forgotten password is replaced and logs in', async () => {
  const backend = startPhone('ios', { token: '' });
  await deviceStorage.set('launchStorageKey', 'true');
  await openScreen('Login', undefined, { backend, below: [] });
  await tap('忘记密码?', 1000);
  expect(isDisabled('完成')).toBe(true);

  await type('请输入手机号', '13800000001');
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  await type('请输入新密码', 'abc12');
  await tap('完成');
  await type('请输入新密码', 'a'.repeat(21));
  await tap('完成');
  expect(backend.requestsTo('/core/customerregisterinfo/resetPwd')).toHaveLength(0);
  await type('请输入新密码', 'abc123');
  await tap('完成', 1000);
  expect(routes()).toEqual(['Login']);

  await type('请输入您的账号', '13800000001');
  await type('请输入密码', 'abc123');
  await tap('登录', 2000);
  expect(routes()).toEqual(['Home']);
});

test('recovery: a refusal keeps the texts; as first screen it ends the micro app', async () => {
  const backend = await openScreen('ForgetPassword', undefined, { token: '', below: [] });
  await type('请输入手机号', '13800000001');
  await tap('完成');
  await type('请输入验证码', '000000');
  await type('请输入新密码', 'abc123');
  await tap('完成');
  expect(toasts()).toEqual(['请输入验证码', '验证码错误']);
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('完成');
  expect(phone.callsOf('micro.close')).toHaveLength(1);
});

test('a phone is bound once, with the identity that the host handed over', async () => {
  const backend = await openScreen('BindMobile', { openId: 'wx-1' }, { token: '' });
  await type('请输入验证码', '1');
  await type('请输入您的手机号', '13800');
  expect(isDisabled('绑定')).toBe(true);
  await type('请输入您的手机号', '138000');
  await tap('绑定');
  expect(toasts()).toEqual(['请输入正确的手机号']);

  await type('请输入您的手机号', '13800000001');
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('绑定', 500);
  await tap('绑定', 400);
  const sent = backend.requestsTo('/core/oauth/phoneLogin');
  expect(sent.map(({ body }) => body)).toEqual([
    expect.objectContaining({ openId: 'wx-1', phone: '13800000001', userType: 3 }),
  ]);
  await after(200);
  expect(routes()).toEqual(['Home']);
  expect(await deviceStorage.get('phoneStorageKey')).toBeNull();
});
