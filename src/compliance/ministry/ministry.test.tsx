import { act, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { goBack } from '../../services/navigation/navigation';
import { navigationRef } from '../../services/navigation/navigationRef';
import { onboardingOf } from './home/onboarding';

const RESULT = '/b/mofcom/getResult';
const offer = { msg: '企业已注册', buttonText: '去绑定', buttonAction: 'goBind' };
const businessInfo = {
  companyName: '安心到家',
  creditCode: '9133',
  legalName: '陈安心',
  legalIdcard: '330106',
  phone: '13800000000',
};
const leave = () => after(500, () => act(() => goBack(navigationRef as never)));

test.each([
  [{ businessState: 0 }, [false, true, undefined]],
  [{ businessState: 1, businessAppState: 0, successReportCount: 2 }, [true, false, undefined]],
  [{ businessState: '1', businessAppState: 1, failureReportCount: 3 }, [true, true, undefined]],
  [
    {
      businessState: 1,
      businessAppState: 1,
      successReportCount: 2,
      waitingReportCount: 1,
      unReportCount: 1,
      failureReportCount: 1,
    },
    [true, true, '2/5'],
  ],
])('%j', (info, expected) => {
  const { hasAccount, canReport, count } = onboardingOf(info as object);
  expect([hasAccount, canReport, count]).toEqual(expected);
});

test('who agrees once is not asked again; the home reads anew when it comes back', async () => {
  const backend = await openScreen('commerceMinistry');
  expect(backend.requestsTo('/b/mofcom/getBusinessInfo')).toHaveLength(1);
  await tap('取消使用');
  expect(shown().name).toBe('EmptyPageHint');

  await openScreen('commerceMinistry', undefined, { backend });
  await tap('同意');
  expect(screen.queryByText('账户授权协议')).toBeNull();
  await tap('修改信息');
  await type('邮箱', 'new@example.com');
  await tap('保存');
  expect(backend.bodiesTo('/b/mofcom/saveBusinessInfo')[0]).toMatchObject({
    email: 'new@example.com',
    legalName: '陈安心',
  });
  expect(toasts()).toEqual(['保存成功']);
  expect(shown()).toMatchObject({ name: 'commerceMinistry' });

  await openScreen('commerceMinistry', undefined, { backend });
  expect(screen.queryByText('账户授权协议')).toBeNull();
});

describe('a task', () => {
  test('is asked for every two seconds until it ends, and its late answers are dropped', async () => {
    const waiting: ((result: object) => void)[] = [];
    const backend = await openScreen(
      'CreateResult',
      { resultKey: 'T1' },
      { answers: { [RESULT]: () => new Promise((resolve) => waiting.push(resolve)) } },
    );
    await after(1400);
    expect(waiting).toHaveLength(0);
    await after(4200);
    expect(backend.requestsTo(RESULT).map(({ query }) => query)).toEqual([
      { key: 'T1' },
      { key: 'T1' },
      { key: 'T1' },
    ]);
    await after(0, () => waiting[1]!({ code: 1, msg: '好了' }));
    expect(screen.getByText('创建成功')).toBeTruthy();
    await after(9000, () => waiting[0]!({ code: -1, msg: '迟到' }));
    expect(screen.getByText('创建成功')).toBeTruthy();
    expect(toasts()).toEqual(['好了']);
    expect(waiting).toHaveLength(3);
  });

  test.each([
    ['CreateResult', -2, '创建失败，请重试', true],
    ['BusinessResult', -1, '绑定失败，请重试', false],
  ] as const)('of %s that fails with an offer', async (route, code, title, isOffered) => {
    await openScreen(
      route,
      { resultKey: 'T1' },
      { answers: { [RESULT]: () => ({ code, ...offer }) } },
    );
    await after(2000);
    expect(screen.getByText(title)).toBeTruthy();
    expect(toasts()).toEqual(isOffered ? [] : [offer.msg]);
    if (!isOffered) return;
    await tap('去绑定');
    expect(shown().name).toBe('BindBusiness');
    expect(screen.queryByText(offer.msg)).toBeNull();
  });

  test('ends with its screen', async () => {
    const backend = await openScreen('CreditResult', { resultKey: 'T1' }, { state: 'error' });
    await after(4000);
    expect(toasts()).toHaveLength(2);
    await leave();
    const asked = backend.requestsTo(RESULT).length;
    await after(9000);
    expect(backend.requestsTo(RESULT)).toHaveLength(asked);
  });
});

test('a company registers; a failure and an offer leave the form filled', async () => {
  const backend = await openScreen('RegisterBusiness', { businessInfo });
  await tap('发送验证码');
  expect(backend.bodiesTo('/b/mofcom/sendCode')).toEqual([
    { phone: '13800000000', idcard: '330106', creditCode: '9133' },
  ]);
  await type('QQ', '10000');
  await tap('入驻商务部');
  expect(toasts()).toEqual(['发送成功', '请输入验证码']);

  await type('验证码', '111111');
  // Two offers follow each other: each is shown.
  backend.answers[RESULT] = () => ({ ...offer, code: -2, msg: '验证码未发送' });
  await after(2000);
  expect(screen.getByText('验证码未发送')).toBeTruthy();
  await tap('入驻商务部');
  expect(screen.getByText(/该企业已在商务部平台注册/)).toBeTruthy();
  await tap('关闭');

  await type('验证码', '123456');
  await tap('入驻商务部');
  expect(shown().name).toBe('BusinessResult');
  const { codeKey, ...sent } = backend.bodiesTo('/b/mofcom/register').at(-1);
  expect(codeKey).toBeTruthy();
  expect(sent).toEqual({
    ...businessInfo,
    name: '陈安心',
    idcard: '330106',
    province: '',
    city: '',
    district: '',
    idcardBeginDate: '',
    idcardYears: 5,
    email: '10000@qq.com',
    verificationCode: '123456',
  });
});

test('a task that cannot be read is told of on its own screen only', async () => {
  const backend = await openScreen('RegisterBusiness', { businessInfo });
  await tap('发送验证码');
  backend.answers[RESULT] = () => {
    throw new ApiFailure('任务不存在');
  };
  await tap('我已经有商务部账号 请点击>>', 7000);
  expect(toasts()).toEqual(['发送成功']);
  await tap('返回', 2500);
  expect(toasts().at(-1)).toBe('任务不存在');
});

describe("the ministry's password", () => {
  const SECRET = 'Geheim-88';
  const account = { businessUsername: 'anxin', businessPassword: SECRET };
  const told = () => JSON.stringify([phone.calls, navigationRef.getRootState(), screen.toJSON()]);

  test('is neither shown, handed on nor logged', async () => {
    await openScreen('WatchBusinessAccount', undefined, {
      answers: { '/b/mofcom/getBusinessUserAccount': () => account },
    });
    expect(screen.getByText('anxin')).toBeTruthy();
    expect(told()).not.toContain(SECRET);
    await tap('更新账号信息>');
    expect(shown()).toMatchObject({ params: { accountData: { businessUsername: 'anxin' } } });
    expect(told()).not.toContain(SECRET);
  });

  test.each(['BindBusiness', 'ChangeBusinessAccount'] as const)(
    'is hidden while it is typed in %s',
    async (route) => {
      await openScreen(route, { accountData: { businessUsername: 'anxin' } } as never);
      expect(screen.getByLabelText('商务部密码').props.secureTextEntry).toBe(true);
      await type('商务部密码', SECRET);
      await tap(/^(绑定商务部账号|确认绑定)$/);
      expect(JSON.stringify(phone.calls)).not.toContain(SECRET);
    },
  );
});

test('an account update waits for its task, and goes back once it is read', async () => {
  const backend = await openScreen(
    'ChangeBusinessAccount',
    { accountData: { businessUsername: 'anxin' } },
    { below: ['EmptyPageHint', 'WatchBusinessAccount'] },
  );
  await type('商务部密码', '000000');
  await tap('确认绑定');
  await after(6000);
  expect(toasts()).toEqual(['已经提交更新请求...', '账号或密码错误，请核对后重试']);
  await after(4000);
  expect(shown().name).toBe('ChangeBusinessAccount');

  await type('商务部密码', 'right');
  await tap('确认绑定');
  await after(6000);
  expect(toasts().at(-1)).toBe('账号同步成功');
  await after(3000);
  expect(routes()).toEqual(['EmptyPageHint', 'WatchBusinessAccount']);
  expect(backend.bodiesTo('/b/mofcom/updateBusinessUserAccount')[1]).toEqual({
    businessUsername: 'anxin',
    businessPassword: 'right',
  });
});

test('an update that takes long covers nothing: the user may leave', async () => {
  await openScreen(
    'ChangeBusinessAccount',
    { accountData: { businessUsername: 'anxin' } },
    { os: 'ios', answers: { [RESULT]: () => ({ code: 0 }) } },
  );
  await type('商务部密码', 'right');
  await tap('确认绑定', 10_000);
  expect(screen.getByText('账号更新中...')).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
  await tap('返回');
  expect(shown().name).toBe('EmptyPageHint');
});

test('a refused registration leaves the form filled', async () => {
  await openScreen('RegisterBusiness', { businessInfo });
  await tap('发送验证码');
  await type('QQ', '10000');
  await type('验证码', '000000');
  await tap('入驻商务部', 8000);
  await tap('返回重试', 3000);
  await tap('返回');
  await tap('取消');
  await type('验证码', '111111');
  await tap('入驻商务部', 3000);
  await tap('关闭');
  for (const text of ['10000', '9133', '111111']) screen.getByDisplayValue(text);
});
