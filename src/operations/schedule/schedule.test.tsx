/*
 * Runs the schedule board, the booking form and the worker's card in a simulated phone with a
 * simulated backend, and checks bodies sent, routes and toasts as well as what is on the screen.
 * Two tests call `barOf` by itself; the others open a screen, tap through it by its visible texts
 * and then compare `backend.bodiesTo(path)` with what should have gone out. An entry in `answers`
 * replaces the backend's reply for one path, and deleting it brings the usual reply back. The
 * clock is set before each test, so months and dates in the expectations are fixed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  pull,
  reachEnd,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
  turnApp,
  type,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import type { ScheduleEntry } from './records';
import { barOf } from './scheduleBars';

/**
 * The paths serve twice: as keys under which a test puts its own answer, and to look up what was
 * sent there.
 */
const BOARD = '/b/auntworkschedule/statistics';
const LIST = '/b/auntworkschedule/list';
const ADD = '/b/auntworkschedule/add';
const UPDATE = '/b/auntworkschedule/update';

/**
 * An answer that fails; the text it carries is what the toast shows later on.
 */
const fail = () => {
  throw new ApiFailure('系统繁忙');
};
/**
 * Takes the month as 1 to 12, while `Date` counts from 0: `midnight(2026, 6, 2)` is 2 June, 00:00
 * local time, the form in which bookings are sent.
 */
const midnight = (year: number, month: number, day: number) =>
  new Date(year, month - 1, day).getTime();
/**
 * The picker's answer has to be in place before the tap, because the tap is what opens the picker.
 */
function chooseDay(label: string, date: string) {
  phone.answers['extra.showChoosePicker'] = { value: date };
  return tap(label);
}

// Month 4 is May here, so every test starts at 10:00 on 20 May 2026, and the board's first month
// is 5.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 10)));

// The last two columns are days out of 365. With the board starting in May, "12-20" lies 233 days
// after 1 May and "01-10" falls in the next year, 21 days later. "04-20" would also land in the
// next year, after its end "06-10"; such a bar starts at 0 and runs the 40 days from 1 May to 10
// June.
test.each([
  ['a day is one wide, and the end day adds nothing', 1, '03-01', '03-01', 59, 1],
  ['two days', 1, '03-01', '03-02', 59, 1],
  ['the next calendar year', 5, '01-01', '02-01', 245, 31],
  ['over New Year', 5, '12-20', '01-10', 233, 21],
  ['begun before the board', 5, '04-20', '06-10', 0, 40],
])('places a booking: %s', (_, month, startTime, endTime, left, width) => {
  const bar = barOf({ startTime, endTime }, { year: 2026, month });
  expect([bar.left * 365, bar.width * 365].map(Math.round)).toEqual([left, width]);
});

// The year 2100 divides by 4 and by 100 but not by 400, so it has 365 days; a test for 4 alone
// would fail here.
test('a day is narrower in a leap year', () => {
  const day = { startTime: '01-01', endTime: '01-01' };
  expect(barOf(day, { year: 2028, month: 1 }).width).toBe(1 / 366);
  expect(barOf(day, { year: 2100, month: 1 }).width).toBe(1 / 365);
});

// 45 rows at 20 a page make pages of 20, 20 and 5. The board opens with page 0, so the third
// `reachEnd` comes when all 45 are there and must ask for nothing.
test('the board pages, and its newest conditions win', async () => {
  const rows = Array.from({ length: 45 }, (_, index) => ({
    auntId: index,
    auntName: '古丽巴哈尔',
  }));
  const backend = await openScreen('schedulingList', undefined, {
    answers: {
      [BOARD]: ({ body }) => ({
        dataList: rows.slice(body.pageNum * 20, (body.pageNum + 1) * 20),
        totalCount: 45,
      }),
    },
  });
  for (let step = 0; step < 3; step += 1) await reachEnd();
  expect(backend.bodiesTo(BOARD).map(({ pageNum }) => pageNum)).toEqual([0, 1, 2]);
  // The board shows just the first three characters of a name this long.
  expect(screen.getAllByText('古丽巴').length).toBeGreaterThan(0);

  await tap('时长');
  await tap('26天');
  await tap('排序');
  await tap('按照家政员工资从高到低');
  await tap('服务类型');
  await tap('月嫂');
  await tap('确定');
  // `toEqual` passes over fields that are undefined, so the worker filter's unset fields need not
  // be listed. Paging has to begin again at 0 once conditions change.
  expect(backend.bodiesTo(BOARD).at(-1)).toEqual({
    year: 2026,
    month: 5,
    pageNum: 0,
    pageSize: 20,
    sortInfos: [{ field: 'skills.salary', sort: 'desc' }],
    timeLength: 26,
    jobIntensionsList: ['月嫂'],
  });

  await tap('更多条件');
  expect(shown().name).toBe('AuntFilterNew');
  await tap('女');
  await tap(/^开始/);
  // Women are sent as 0, which a plain truth check would drop. The service type chosen earlier
  // must survive the visit to the other filter screen.
  expect(backend.bodiesTo(BOARD).at(-1)).toMatchObject({ sex: 0, jobIntensionsList: ['月嫂'] });
});

test('a day until which workers are wanted', async () => {
  const backend = await openScreen('schedulingList', undefined, { os: 'ios' });
  await tap('日期');
  await tap('选择年月日');
  // Tapping the entry opens the picker and sends nothing yet; the second request goes out with the
  // confirmation.
  expect(backend.bodiesTo(BOARD)).toHaveLength(1);
  await tap('确定');
  expect(backend.bodiesTo(BOARD)[1]).toMatchObject({
    startTime: '2026-05-20',
    endTime: '2026-05-20',
  });
  // The tab's own value for picking a date, -2, must not reach the query as `time` when a real
  // date is sent.
  expect(backend.bodiesTo(BOARD)[1]).not.toHaveProperty('time');
  // The clock moves on by a day, so the pull shows that the start is read anew for a request and
  // not kept from the first one.
  jest.setSystemTime(new Date(2026, 4, 21, 9));
  await pull();
  expect(backend.bodiesTo(BOARD)[2]).toMatchObject({ startTime: '2026-05-21' });
  await tap('日期');
  await tap('不限');
  expect(backend.bodiesTo(BOARD)[3]).not.toHaveProperty('endTime');
});

// An empty list and a failed load look alike in the data; the empty text may appear for the first
// only.
test('a board that could not be loaded does not say that nobody is there', async () => {
  const backend = await openScreen('schedulingList', undefined, { state: 'error' });
  expect(toasts()).toContain('系统繁忙，请稍后再试');
  expect(screen.queryByText('暂无家政员排班')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.getByText('王桂兰')).toBeTruthy();
});

test('the card names the worker who was tapped, also when her résumé does not come', async () => {
  const backend = await openScreen('schedulingList');
  await tap('王桂兰的档期');
  // The board's row has a name but no number to follow it, so this text proves that the résumé has
  // arrived.
  expect(screen.getByText(/^王桂兰 \d+ /)).toBeTruthy();
  await tap('关闭');
  backend.answers['/b/aunt/queryAuntDetail'] = fail;
  await tap('张丽萍的档期');
  // Index 1 is the second card; the bookings are asked for although the résumé fails. The name
  // handed to the contract then comes from the board's row.
  expect(backend.bodiesTo(LIST)[1]).toEqual({ year: 2026, month: 5, auntId: 10002 });
  await tap('添加合同');
  expect(shown()).toMatchObject({
    name: 'ContractAdd',
    params: { auntId: 10002, auntName: '张丽萍' },
  });
});

test('a booking is added once, and stands on the board and in the worker’s own list', async () => {
  const backend = await openScreen('schedulingList');
  await tap('黄玉珍的档期');
  await tap('添加档期');
  expect(shown()).toMatchObject({ name: 'AddFlight', params: { auntId: 10007 } });
  await tap('确认档期');
  await type('客户姓名', '李女士');
  await type('客户电话', '1390000001');
  await tap('确认档期');
  await type('客户电话', '13900000001');
  await tap('确认档期');
  await tap('服务类型');
  await tap('月嫂');
  await chooseDay('档期开始时间', '2026-06-02');
  await chooseDay('档期结束时间', '2026-06-01');
  await tap('确认档期');
  // One toast for each of the first four attempts, in the order of the checks: name, phone with
  // ten digits, service, and an end before the start. None of them may send anything.
  expect(toasts()).toEqual([
    '请输入客户姓名',
    '请填写正确的手机号',
    '请选择服务类型',
    '结束时间不能早于开始时间',
  ]);
  // The same day for start and end is allowed and makes a booking of one day.
  await chooseDay('档期结束时间', '2026-06-02');
  backend.answers[ADD] = fail;
  await tap('确认档期');
  expect(toasts().at(-1)).toBe('系统繁忙');
  delete backend.answers[ADD];
  const button = screen.getByText('确认档期');
  // Two quick taps may send one request. The two bodies expected below are the failed attempt and
  // this one.
  await tapQuickly(button, button);
  const booking = {
    auntId: 10007,
    customerName: '李女士',
    customerPhone: '13900000001',
    productId: '1103',
    startTime: midnight(2026, 6, 2),
    endTime: midnight(2026, 6, 2),
  };
  expect(backend.bodiesTo(ADD)).toEqual([booking, booking]);
  await after(2000);
  expect(routes()).toEqual(['EmptyPageHint', 'schedulingList']);
  // This worker was the last one tapped, so her id does not change and the hook has to load again
  // by itself; otherwise the card would show the list from before the booking.
  await tap('黄玉珍的档期');
  expect(screen.getByText('李女士(*0001)-月嫂')).toBeTruthy();
});

// Service 77 is given by the entry itself, and the résumé that would name the worker fails.
// Changing just the customer's name must send all other values back as they came, without
// `productName`.
test('a change keeps a service that is no longer offered, and a worker whose name is not known', async () => {
  const entry: ScheduleEntry = {
    id: 5,
    auntId: 10001,
    customerName: '李女士',
    customerPhone: '13900000001',
    productId: 77,
    productName: '陪诊',
    startTime: midnight(2026, 3, 1),
    endTime: midnight(2026, 6, 1),
  };
  const backend = await openScreen(
    'AddFlight',
    { id: 5, auntId: 10001 },
    {
      answers: {
        '/b/auntworkschedule/query': () => entry,
        '/b/aunt/queryAuntDetail': fail,
        [UPDATE]: () => null,
      },
      below: ['schedulingList'],
    },
  );
  // `getByText` throws when nothing matches, so this bare call is a check: the missing name is
  // shown as dashes.
  screen.getByText('--');
  await type('客户姓名', '李先生');
  await tap('确认档期');
  expect(backend.bodiesTo(UPDATE)).toEqual([
    {
      id: 5,
      auntId: 10001,
      customerName: '李先生',
      customerPhone: '13900000001',
      productId: 77,
      startTime: entry.startTime,
      endTime: entry.endTime,
    },
  ]);
  await after(2000);
  expect(routes()).toEqual(['schedulingList']);
});

// The form is opened from the worker's page and then switched to another worker. The way back must
// still lead to the page of 10002, not to the worker who was booked.
test('the worker’s own page gets its parameters back after a booking', async () => {
  await openScreen('CapitalContract', { auntId: 10002, auntName: '张丽萍' });
  await tap('添加外部档期');
  await type('客户姓名', '李女士');
  await type('客户电话', '13900000001');
  await tap('服务类型');
  await tap('月嫂');
  await chooseDay('档期开始时间', '2026-06-02');
  await chooseDay('档期结束时间', '2026-06-20');
  // Another worker, from the list that closes by itself.
  await tap('张丽萍');
  // A lone 0 must not be printed on the form while the list of workers is open.
  expect(screen.queryByText('0')).toBeNull();
  await after(0, () => fireEvent.press(screen.getByText('刘秀英')));
  expect(shown().name).toBe('AddFlight');
  expect(screen.getByText('刘秀英')).toBeTruthy();
  await tap('确认档期');
  await after(2000);
  expect(shown()).toMatchObject({ name: 'CapitalContract', params: { auntId: 10002 } });
});

// The form is opened with an id alone and no board below it, so after the deletion the empty page
// is what remains.
test('a booking is deleted after a question', async () => {
  const backend = await openScreen('AddFlight', { id: 820000 });
  await tap('删除档期');
  expect(screen.getByText('确认删除此档期吗？')).toBeTruthy();
  await tap('确定');
  expect(backend.bodiesTo('/b/auntworkschedule/delete')).toEqual([{ id: 820000 }]);
  await after(2000);
  expect(shown().name).toBe('EmptyPageHint');
});

// Each screen reads its services from a path of its own. The first load fails; one tap on the
// field must both ask again and open the choices.
test.each([
  ['schedulingList', '/b/product/queryDictionary'],
  ['AddFlight', '/b/product/queryPageList'],
] as const)('%s: services that did not come are asked again by a tap', async (route, path) => {
  const backend = await openScreen(route, undefined, { answers: { [path]: fail } });
  delete backend.answers[path];
  await tap('服务类型');
  expect(screen.getByText('月嫂')).toBeTruthy();
});

test('a card that comes late does not open over the next screen', async () => {
  // `setTimeout` passes its third argument on to `tell`, so the promise yields an empty list after
  // two seconds.
  const late = () => new Promise((tell) => setTimeout(tell, 2000, { dataList: [] }));
  await openScreen('schedulingList', undefined, { answers: { [LIST]: late } });
  await tap('王桂兰的档期');
  await tap('新增档期');
  await after(3000);
  expect(shown().name).toBe('AddFlight');
  // The board stays mounted under the form, so hidden elements are searched too; a card opened
  // there would otherwise go unnoticed.
  expect(screen.queryByText('查看阿姨', { includeHiddenElements: true })).toBeNull();
});

// After an hour in the background the app returns offline. The sheet must still be open, and the
// count of 1 shows that a closed card does not load its bookings again on return.
test('back without a network, an open sheet stays, and a closed card asks and says nothing', async () => {
  const backend = await openScreen('schedulingList');
  await tap('王桂兰的档期');
  await tap('关闭');
  await tap('服务类型');
  await turnApp('background');
  await after(3600_000);
  backend.state = 'offline';
  await turnApp('active');
  await after(3000);
  expect(screen.getByText('不限条件')).toBeTruthy();
  expect(backend.requestsTo(LIST)).toHaveLength(1);
});
