/*
 * Runs the account pages against a simulated phone and back end: the drawing of rows, the ledger's
 * filters, a new entry and a withdrawal. openScreen returns the back end, whose answers can be
 * replaced by path and whose bodiesTo lists what was sent to a path. The checks thus compare
 * request bodies with what is on the screen. The clock is set by hand, since periods and
 * countdowns depend on it.
 */
import { screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import type { Backend } from '../../../simulator/backend/server';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { platformEntry, shopEntry } from './books';

const ENTRIES = '/b/shopbookkeep/queryPageList';
const PLATFORM = '/b/acct/queryPlatformBookKeepList';
const ADD = '/b/shopbookkeep/add';
const WITHDRAW = '/b/acct/alipayPlatformWithdraw';

/**
 * Put in place of an answer, it makes that one path fail while the others go on working.
 */
const fail = () => {
  throw new ApiFailure('系统繁忙');
};

// Months count from 0, so this is 31 March at ten, the last day before the month changes.
beforeEach(() => jest.setSystemTime(new Date(2026, 2, 31, 10)));

test('rows say who recorded what for whom, and sums are exact', () => {
  const entry = {
    id: 1,
    addUserName: '王店长',
    userName: '张桂芳',
    itemName: '工资',
    payTypeName: '微信',
  };
  // Sums are in fen: 1990 becomes 19.90 and -5 becomes -0.05.
  expect(
    shopEntry({ ...entry, userType: 6, inOutType: 2, amount: 1990, balance: -5 }),
  ).toMatchObject({
    isIncome: false,
    amount: '19.90',
    description: '王店长向阿姨张桂芳支出工资（微信）',
    note: '微信\n结余-0.05',
  });
  // This user type has no counterpart, so the name is left out although it was sent. The direction
  // counts as income as a text too, and a zero sum has no decimals.
  expect(
    shopEntry({ ...entry, userType: 3, inOutType: '1', amount: 0, remark: '补记' }),
  ).toMatchObject({
    isIncome: true,
    amount: '0',
    description: '王店长收取工资（微信）备注:补记',
    note: '微信',
  });
  // Platform sums are in yuan already and pass unchanged; without a remark the title describes the
  // entry.
  expect(platformEntry({ money: '12.5', balance: -35, title: '提现' })).toMatchObject({
    amount: '12.5',
    description: '提现',
    note: '账户结余 -35',
  });
});

test('the ledger follows its filters; totals of another filter do not stay', async () => {
  const backend = await openScreen('ExtractingMoneyAccount');
  const [first] = backend.bodiesTo(ENTRIES);
  // The first filter narrows nothing: the period has no bounds, and everything else goes out as an
  // empty text.
  expect(first).toMatchObject({ pageNum: 0, inOutType: '', itemName: '', userId: '' });
  expect(first).not.toHaveProperty('minAddTime');
  expect(screen.queryByText('类型')).toBeNull();

  await tap(screen.getAllByText('支出')[0]!);
  expect(screen.getByText('类型')).toBeTruthy();
  expect(screen.queryByText('收款人')).toBeNull();
  // The chip for expenses has the value '3', which goes out as 2.
  expect(backend.bodiesTo(ENTRIES).at(-1)).toMatchObject({ inOutType: 2 });
  // Here both directions are 0, unlike in the query for entries, where they are an empty text.
  expect(backend.bodiesTo('/b/shopbookkeep/queryInOutType')).toEqual([
    { inOutType: 0 },
    { inOutType: 2 },
  ]);

  // The type that is chosen already: no rows are asked for, and the totals stay.
  await tap(screen.getAllByText('全部')[2]!);
  await tap(screen.getAllByText('全部')[3]!);
  // Still the first request and the one for expenses.
  expect(backend.bodiesTo(ENTRIES)).toHaveLength(2);
  expect(screen.getAllByText(/元， 结余/).length).toBeGreaterThan(1);
  // From here on the totals fail, so those of the expenses must vanish without new ones to replace
  // them.
  backend.answers['/b/shopbookkeep/queryStatisticList'] = fail;
  await tap(screen.getAllByText('收入')[0]!);
  expect(backend.bodiesTo(ENTRIES).at(-1)).toMatchObject({ inOutType: 1 });
  expect(screen.queryByText(/微信: /)).toBeNull();
  // The failed totals are passed over without a message.
  expect(toasts()).toEqual([]);
});

test('a period is the one of the day on which it is chosen', async () => {
  const backend = await openScreen('ExtractingMoneyAccount');
  // The page was opened in March, but the choice is made on 1 April.
  jest.setSystemTime(new Date(2026, 3, 1, 9));
  phone.answers['extra.showChoosePicker'] = { value: [{ text: '上个月', value: '4' }] };
  await tap(screen.getAllByText('全部')[0]!);
  // Last month is therefore March, up to its last second; reckoned at the opening it would have
  // been February.
  expect(backend.bodiesTo(ENTRIES).at(-1)).toMatchObject({
    minAddTime: new Date(2026, 2, 1).getTime(),
    maxAddTime: new Date(2026, 2, 31, 23, 59, 59).getTime(),
  });
});

test('a ledger that is left open over midnight goes on with the new day', async () => {
  jest.setSystemTime(new Date(2026, 2, 31, 23, 50));
  const backend = await openScreen('ExtractingMoneyAccount');
  phone.answers['extra.showChoosePicker'] = { value: [{ text: '今天', value: '1' }] };
  await tap(screen.getAllByText('全部')[0]!);
  jest.setSystemTime(new Date(2026, 3, 1, 0, 10));
  // Refreshing keeps the chosen period but must work out its bounds anew: today now begins on 1
  // April, for the entries and the totals alike.
  await after(500, () => screen.UNSAFE_getAllByType(RefreshControl)[0]!.props.onRefresh());
  const today = { minAddTime: new Date(2026, 3, 1).getTime() };
  expect(backend.bodiesTo(ENTRIES).at(-1)).toMatchObject(today);
  expect(backend.bodiesTo('/b/shopbookkeep/queryStatisticList').at(-1)).toMatchObject(today);
});

test('a message about money opens the platform account with all its entries', async () => {
  // 5 is none of the directions, so the tab changes while the filters stay at everything.
  const backend = await openScreen('ExtractingMoneyAccount', { messageType: 5 });
  expect(screen.getByLabelText('Torvin账户')).toBeSelected();
  expect(backend.bodiesTo(PLATFORM)[0]).toMatchObject({ inOutType: '', itemName: '', userId: '' });
});

test('an entry that was cancelled is kept, but not asked about', async () => {
  await openScreen('ExtractingMoneyAccount');
  await tap('添加杂项收支');
  await type('请输入金额', '1280');
  await tap('取消');
  await tap('添加杂项收支');
  // getBy throws when nothing is found, so this line is a check in itself.
  screen.getByDisplayValue('1280');
  // Behind the other tab it is still being written.
  await tap('Torvin账户');
  await tap('返回');
  screen.getByText('内容尚未保存，确认要退出吗？');
  // This answers the question about leaving, and the ledger stays open.
  await tap('取消');
  await tap('记账流水');
  // Here the entry form is closed, after which the page can be left without a question.
  await tap('取消');
  await tap('返回');
  expect(shown().name).not.toBe('ExtractingMoneyAccount');
});

test('an entry goes out once, in fen, and is kept when that failed', async () => {
  const backend = await openScreen('ExtractingMoneyAccount');
  await tap('添加杂项收支');
  await tap('确定');
  await tap('请选择账户');
  await tap('微信');
  await tap('确定');
  // Zeros can be read as a number but are no amount, hence the third message and not the second
  // again.
  await type('请输入金额', '00');
  await tap('确定');
  expect(toasts()).toEqual(['请选择账户', '请输入金额', '请输入正确的金额']);

  await type('请输入金额', '1280');
  // The first attempt fails and the second passes, which makes two requests but one entry in the
  // list.
  backend.answers[ADD] = fail;
  await tap('确定');
  expect(screen.getByDisplayValue('1280')).toBeTruthy();
  delete backend.answers[ADD];
  await tap('确定');
  expect(backend.bodiesTo(ADD)).toHaveLength(2);
  // 1280 yuan go out as 128000 fen.
  expect(backend.bodiesTo(ADD)[1]).toEqual({
    inOutType: '1',
    payType: 2,
    mixItemFlag: 1,
    amount: 128000,
    remark: '',
  });
  expect(toasts().at(-1)).toBe('添加成功');
  expect(screen.getAllByText('+1280.00')).toHaveLength(1);
});

test('a withdrawal: account, code, bounds, and back to a ledger that knows of it', async () => {
  const backend = await openScreen('ExtractingMoneyAccount', { messageType: 1 });
  backend.answers['/b/acct/queryWithdrawRule'] = () => ({
    minCash: 1990,
    perDayMaxAmount4company: 500000,
    perDayMaxTimes: 3,
  });
  await tap('提现');
  await tap('立即提现');
  await tap('还没有收款账号请创建');
  await type('请输入支付宝姓名', '王店长');
  await type('请输入支付宝账号', 'pay@example.com');
  await tap('下一步');
  expect(screen.getByText(/管理员\(138\*{4}0000\)/)).toBeTruthy();
  await tap('获取验证码');
  await after(1000);
  // While the seconds count down the button sends nothing, so one request for a code is on record.
  await tap('59秒后重发');
  expect(backend.bodiesTo('/b/acct/withdrawApply')).toEqual([{}]);
  await type('请输入验证码', backend.lastSmsCode!);
  await tap('下一步');
  expect(shown().name).toBe('Withdrawal');
  expect(screen.getByText('pay@example.com')).toBeTruthy();
  // An account with its code is in hand, so leaving is asked about even before a sum is typed.
  await tap('返回');
  await tap('取消');

  // The placeholder is built from the bounds above, 1990 and 500000 fen, so finding the field also
  // checks them.
  const amount = (text: string) => type('提现金额19.90到5000.00元', text);
  await amount('19.89');
  await tap('立即提现');
  expect(toasts().slice(-1)).toEqual(['提现金额最少19.90元，最多5000.00元']);
  expect(backend.bodiesTo(WITHDRAW)).toEqual([]);
  await amount('19.9');
  await tap('立即提现');
  expect(backend.bodiesTo(WITHDRAW)).toEqual([
    {
      alipayAccount: 'pay@example.com',
      realName: '王店长',
      verifyCode: backend.lastSmsCode,
      cash: '19.9',
    },
  ]);
  // Counted before the notice is answered, to show that the ledger asks again on the way back.
  const asked = backend.bodiesTo(PLATFORM).length;
  await tap('我知道了');
  expect(shown().name).toBe('ExtractingMoneyAccount');
  expect(backend.bodiesTo(PLATFORM).length).toBeGreaterThan(asked);
  // 12345.00 less the 19.90 that were withdrawn.
  expect(screen.getByText('12325.10')).toBeTruthy();
});

test('a withdrawal whose answer was lost does not go out again unasked', async () => {
  const extractingMoneyParam = { realName: '王店长', verifyCode: '1' };
  // Handing the same back end on lets a second opening follow the first.
  const open = (backend?: Backend, alipayAccount = 'pay@example.com') =>
    openScreen(
      'Withdrawal',
      { extractingMoneyParam: { ...extractingMoneyParam, alipayAccount } },
      { backend },
    );
  const take = async () => {
    await type(/^提现金额/, '100');
    await tap('立即提现');
  };
  const backend = await open();
  backend.answers[WITHDRAW] = () => null;
  // The request gets no answer, so the page cannot know whether the money has gone.
  backend.state = 'lost';
  await take();
  expect(toasts()).toEqual(['网络不好，可能已经成功，请返回查看账户余额和流水，确认是否已提现']);
  backend.state = 'ok';
  await after(2000);
  await open(backend);
  await take();
  // The same account again: the withdrawal is held back, though the network works.
  expect(backend.bodiesTo(WITHDRAW)).toEqual([]);
  // Another account makes it another withdrawal, which goes out at once.
  await open(backend, 'other@example.com');
  await take();
  expect(backend.bodiesTo(WITHDRAW)).toHaveLength(1);
});

test('a balance that could not be read is no zero, and is asked again', async () => {
  // Both the balance and the bounds fail at the opening; one tap on refresh brings back both.
  const backend = await openScreen('Withdrawal', undefined, { state: 'error' });
  expect(screen.getByText('门店余额：--')).toBeTruthy();
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.getByText('门店余额：12345.00')).toBeTruthy();
  expect(screen.getByText(/每日可提现3笔/)).toBeTruthy();
  await tap('全部提现');
  expect(screen.getByDisplayValue('12345.00')).toBeTruthy();
});
