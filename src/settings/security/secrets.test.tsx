import { screen } from '@testing-library/react-native';
import { after, openScreen, routes, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { decrypt } from '../../../simulator/backend/keys';
import { me } from '../../services/login/session';

const PASSWORD = '/b/employee/modifyPswByNew';
const PHONE = '/b/employee/changeAdminPhone';

test('a password is changed once the phone is proven, and travels encrypted', async () => {
  const backend = await openScreen('PersonSetting');
  await tap('修改密码');
  await tap('获取验证码');
  await after(1000);
  expect(screen.queryByText('获取验证码')).toBeNull();
  await type('请输入验证码', '12345');
  await tap('下一步');
  await type('请输入验证码', backend.lastSmsCode === '000000' ? '111111' : '000000');
  await tap('下一步');
  expect(toasts()).toEqual(['验证码发送成功', '请输入合法的验证码', '验证码错误']);
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('下一步');
  expect(backend.bodiesTo('/core/verify/checkMyVerifyCode')[1]).toMatchObject({ behaviour: 2 });

  for (const [password, toast] of [
    ['  ', '请输入新密码'],
    ['abc12', '新密码只能字母或数字6~20位'],
    ['abc 123', '新密码只能字母或数字6~20位'],
  ]) {
    await type('设置密码', password!);
    await tap('完成');
    expect(toasts().at(-1)).toBe(toast);
  }
  await type('设置密码', 'Fresh123');
  await tap('完成');
  const [sent] = backend.bodiesTo(PASSWORD);
  expect(sent.newPassword).not.toContain('Fresh123');
  expect(decrypt(sent.newPassword)).toBe('Fresh123');
  expect(routes()).toEqual(['EmptyPageHint', 'PersonSetting']);
});

test.each([
  ['ModifyPassword', [['设置密码', 'Fresh123']], '下次登录请先试新密码'],
  [
    'NewPhone',
    [
      ['请输入手机号', '13800000077'],
      ['请输入验证码', '123456'],
    ],
    '请到“公司设置”核对',
  ],
] as const)(
  '%s: without an answer the change is not told as failed, nor by the refusal of a further try',
  async (route, typed, words) => {
    const backend = await openScreen(route, undefined, {
      answers: { [PASSWORD]: () => null, [PHONE]: () => null },
    });
    const refuse = () => {
      throw new ApiFailure('请先验证手机号');
    };
    for (const [field, text] of typed) await type(field, text);
    backend.state = 'lost';
    await tap('完成');
    expect(toasts()).toEqual([expect.stringContaining(`网络不好，可能已经成功，${words}`)]);
    backend.state = 'ok';
    Object.assign(backend.answers, { [PASSWORD]: refuse, [PHONE]: refuse });
    await tap('完成');
    expect(toasts().at(-1)).toContain(`请先验证手机号\n上次提交可能已经成功，${words}`);
  },
);

test('the administrator moves to another phone', async () => {
  const backend = await openScreen('CompanySetting', undefined, { token: 'sample-E1000' });
  await tap('修改管理员手机号');
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('下一步');
  for (const [phone, toast] of [
    ['', '请输入手机号码'],
    ['23800000077', '请输入正确的手机号码'],
    ['13800000077', '请输入合法的验证码'],
  ]) {
    await type('请输入手机号', phone!);
    await tap('完成');
    expect(toasts().at(-1)).toBe(toast);
  }
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('完成');
  expect(backend.bodiesTo(PHONE)).toEqual([
    { phone: '13800000077', behaviour: 12, verifychkcode: backend.lastSmsCode },
  ]);
  expect(routes()).toEqual(['EmptyPageHint', 'CompanySetting']);
  screen.getByText('13800000077(当前)');
  // Shares and posters name him by it.
  expect(me().phone).toBe('13800000077');
});

test('any other change is proven by the general check', async () => {
  const backend = await openScreen('SafeValid', {
    actDesc: '',
    phone: '13800000001',
    nextPageName: 'Help' as never,
  });
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('下一步');
  expect(backend.bodiesTo('/core/verify/checkVerifyCode')).toMatchObject([{ behaviour: -1 }]);
  expect(routes().at(-1)).toBe('Help');
});

test('a phone whose clock is set back keeps nobody waiting for hours', async () => {
  await openScreen('SafeValid', { actDesc: '', phone: '13800000001', nextPageName: 'NewPhone' });
  await tap('获取验证码', 3000);
  screen.getByText(/^5\ds$/);
  jest.setSystemTime(Date.now() - 3 * 3600_000);
  await after(1000);
  screen.getByText('获取验证码');
});

test('who has left before the answer stays where he is', async () => {
  const backend = await openScreen(
    'SafeValid',
    { actDesc: '', phone: '13800000001', nextPageName: 'ModifyPassword' },
    { below: ['PersonSetting'] },
  );
  await tap('获取验证码');
  await type('请输入验证码', backend.lastSmsCode!);
  backend.state = 'slow';
  await tap('下一步', 100);
  await tap('返回');
  await after(6000);
  expect(routes()).toEqual(['PersonSetting']);
});
