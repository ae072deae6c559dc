/*
 * Drives the company settings through a simulated phone and backend, and checks the request bodies
 * that went out as well as the texts on screen. A test opens a screen, taps and types, then reads
 * what the backend recorded. Trouble comes in two ways: an entry in `answers` changes one path,
 * while `state` changes how the backend as a whole behaves. Either has to be set before the tap
 * that sends the request.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';

const LINK = '/core/systemconfig/articleCareLink';
const PLAN = '/core/systemconfig/blackListSharePlanToggle';
const SETTINGS = '/core/systemconfig/queryCompanyConfig';
const PLAN_SWITCH = '加入家政诚信联盟计划';
const ADMINISTRATOR = '/b/employee/queryAdmin';

test('who is led here without the right sees nothing', async () => {
  const backend = await openScreen('CompanySetting', undefined, {
    answers: { '/b/powergroup/queryTree': () => ({ treeContainer: [] }) },
  });
  screen.getByText('公司设置仅管理员可见');
  // Both lists are flattened into one, so a single request to either path fails the test.
  expect([SETTINGS, ADMINISTRATOR].flatMap(backend.requestsTo)).toEqual([]);
});

test('a link is checked before it goes out, and an empty one takes it away', async () => {
  const backend = await openScreen('CompanySetting');
  // The middle one was copied with the blanks around it.
  for (const link of ['abc', ' https://mp.example.com/s/1 ', '']) {
    await tap('热文推广引导关注链接');
    await type('请输入热文推广引导关注链接', link);
    await tap('确定');
  }
  // Three rounds give two bodies: 'abc' does not go out, the blanks around the second link are cut
  // off, and '' is sent as a value of its own.
  expect(backend.bodiesTo(LINK)).toEqual([{ value: 'https://mp.example.com/s/1' }, { value: '' }]);
  expect(toasts()).toEqual(['请输入合法的链接', '操作成功', '操作成功']);
});

test('a link that is too long is refused as a whole, and stays in the dialog', async () => {
  const backend = await openScreen('CompanySetting');
  // 32 characters before the filling and 80 in it make 112, which is 12 above the limit of 100.
  const link = `https://mp.example.com/home?biz=${'a'.repeat(80)}`;
  await tap('热文推广引导关注链接');
  await type('请输入热文推广引导关注链接', link);
  await tap('确定');
  expect(toasts()).toEqual(['关注链接最多100位']);
  screen.getByDisplayValue(link);
  expect(backend.requestsTo(LINK)).toEqual([]);
});

test('a launch picture that was not stored is offered again', async () => {
  const path = '/core/systemconfig/appLaunchPicture';
  const backend = await openScreen('CompanySetting', undefined, { os: 'ios' });
  backend.answers[path] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('修改软件启动界面');
  await tap('我知道了', 1500);
  screen.getByText('上传失败,请重新试试\n启动界面没有保存');
  delete backend.answers[path];
  await tap('重新保存');
  // The first body is split off, and the rest must be exactly one equal body. This proves both
  // that the retry went out once and that it sent the same picture again.
  const [refused, ...others] = backend.bodiesTo(path);
  expect(others).toEqual([refused]);
});

test('settings that could not be read do not pass for empty ones', async () => {
  const fail = () => {
    throw new ApiFailure('系统繁忙');
  };
  const answers = { [SETTINGS]: fail };
  const backend = await openScreen('CompanySetting', undefined, { answers });
  // '关' is what the plan row says for a company that has left. A failed read must not look like
  // that.
  expect(screen.queryByText('关')).toBeNull();
  backend.answers = {};
  // The first tap after the failure opens no dialog, though the backend answers again; the second
  // one finds the settings read and opens it.
  await tap('热文推广引导关注链接');
  expect(screen.queryByText('确定')).toBeNull();
  await tap('热文推广引导关注链接');
  screen.getByText('确定');
});

test('what was chosen stands in the row, as text or as number', async () => {
  const backend = await openScreen('CompanySetting', undefined, { os: 'ios' });
  await tap('家政员简历下方联系电话');
  await tap('分享老师的电话');
  // This setting travels as the text '1', the one further down as the number 2. Both have to find
  // their label.
  expect(backend.bodiesTo('/core/systemconfig/shareAuntContact')).toEqual([{ value: '1' }]);
  screen.getByText('分享老师的电话');

  await tap('失效客户自动共享');
  backend.state = 'error';
  await tap('失效客户自动共享');
  await tap('本公司内共享');
  screen.getByText('本门店内共享');
  backend.state = 'ok';
  await tap('失效客户自动共享');
  await tap('本公司内共享');
  // The refused attempt was recorded too, at index 0, so index 1 is the one that went through. 2
  // is the key of '本公司内共享' in `stateEnum`.
  expect(backend.bodiesTo('/core/systemconfig/invalidCustomerShare')[1]).toEqual({ state: 2 });
  screen.getByText('本公司内共享');
});

test('nothing is known: rows stay empty, and the plan counts as left', async () => {
  // A null answer is a successful read with nothing in it, unlike the thrown failure above, so
  // here '关' is expected.
  const answers = { [SETTINGS]: () => null, [ADMINISTRATOR]: () => null };
  await openScreen('CompanySetting', undefined, { answers });
  screen.getByText('关');
  expect(screen.queryByText(/undefined|当前/)).toBeNull();
});

test('what was switched without an answer shows as it is stored', async () => {
  // Runs one step while answers get lost, expects the tip that it may have worked, then lets the
  // backend answer again. The wait gives the screen time to show what is stored, which the caller
  // checks afterwards.
  const lose = async (route: 'ClueLoseShareSwitch' | 'CreditBlackPlan', step: () => unknown) => {
    const backend = await openScreen(route, { state: 1 }, { os: 'ios' });
    backend.state = 'lost';
    await step();
    expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对']);
    backend.state = 'ok';
    await after(2000);
  };
  await lose('ClueLoseShareSwitch', async () => {
    await tap('失效客户自动共享');
    await tap('本公司内共享');
  });
  screen.getByText('本公司内共享');
  // A function rather than a value, so that the switch is looked up anew after each render.
  const plan = () => screen.getByLabelText(PLAN_SWITCH);
  await lose('CreditBlackPlan', () => after(500, () => fireEvent(plan(), 'valueChange', false)));
  expect(plan().props.value).toBe(false);
});

test('the switch never shows a membership that is not stored', async () => {
  const backend = await openScreen('CreditBlackPlan', { state: 1 });
  const plan = () => screen.getByLabelText(PLAN_SWITCH);
  const leave = () => after(500, () => fireEvent(plan(), 'valueChange', false));
  backend.state = 'error';
  await leave();
  // React Native hands its native switch the state as `on` on Android and as `value` on iOS, which
  // is why the iOS test above reads the other prop.
  expect(plan().props.on).toBe(true);
  backend.state = 'ok';
  await leave();
  expect(backend.bodiesTo(PLAN)[1]).toEqual({ value: 0 });
  expect(shown().name).toBe('EmptyPageHint');
});
