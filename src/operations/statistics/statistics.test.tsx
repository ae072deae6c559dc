/*
 * Drives the statistics screens on a simulated phone against a simulated backend. A test opens a
 * screen, taps through it, and compares the request bodies the backend has recorded, or the text
 * on show, with what is expected. Answers are keyed by path and can be replaced while a test runs,
 * so that a later request fails or brings something else. The clock is set before each test, which
 * makes the bounds of the periods predictable.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  turnApp,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { DateRangeModal } from '../../kit/pickers/DateRangeModal';
import { contractLine, newOnesFirst } from './tabs/contractLines';

const SURVEY = '/b/statistics/surveyPageList';
const CONTRACTS = '/b/statistics/contractStatistics';
const CLUES = '/b/clue/countStatistics';
const AUNTS = '/b/aunt/list';
const VISITS = '/b/statistics/browseStatistics';

/**
 * Stands in for an answer. Its text is what the tests then expect as a toast.
 */
const fail = () => {
  throw new ApiFailure('系统繁忙');
};
/** Confirms dates in the dialog that is open; no picker is needed for that. */
const confirmDates = (start: string, end: string) =>
  after(500, () =>
    screen
      .UNSAFE_getAllByType(DateRangeModal)
      .find(({ props }) => props.visible)!
      .props.callback(start, end),
  );
/**
 * With the T and no zone, as in '2026-05-20T00:00:00', the text is read as local time, like the
 * clock set below.
 */
const timeOf = (text: string) => new Date(`${text.replace(' ', 'T')}`).getTime();
/** A filter's row that still stands at "全部", by its place among them. */
const openFilter = (at: number) => tap(screen.getAllByText('全部')[at]!);

// Months count from 0: this is Wednesday 20 May 2026, 10:00.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 10)));

test('the overview sums its employees and follows its chips', async () => {
  const row = { auntCount: 2, clueCount: 1, followCount: 4 };
  const backend = await openScreen('statistics', undefined, {
    answers: {
      [SURVEY]: () => ({
        dataList: [
          { name: '小陈', ...row },
          { name: '小李', auntCount: 5 },
        ],
      }),
    },
  });
  expect(backend.bodiesTo(SURVEY)).toEqual([
    expect.objectContaining({
      minTime: timeOf('2026-05-20 00:00:00'),
      maxTime: timeOf('2026-05-20 23:59:59'),
    }),
  ]);
  // The sum of `auntCount`, 2 + 5. The lookup throws if the text occurs twice, so no other sum may
  // come to 7.
  expect(screen.getByText('7')).toBeTruthy();
  // Today is chosen already; tapping it again still asks anew.
  await tap('今日');
  expect(backend.bodiesTo(SURVEY)).toHaveLength(2);

  await tap('其他');
  // A start without an end is refused before anything is sent, so the range after it makes the
  // third request and not the fourth.
  await confirmDates('2026-05-02', '');
  expect(toasts()).toEqual(['结束时间不能早于开始时间']);
  await tap('其他');
  await confirmDates('', '2026-05-02');
  expect(backend.bodiesTo(SURVEY)).toHaveLength(3);
  // An end without a start is allowed here: the lower bound goes out empty, the upper one is the
  // last second of that day.
  expect(backend.bodiesTo(SURVEY)[2]).toMatchObject({
    minTime: '',
    maxTime: timeOf('2026-05-02 23:59:59'),
  });
  expect(screen.getByText('至2026-05-02')).toBeTruthy();

  // Figures of another period must not stand in for those that failed.
  backend.answers[SURVEY] = fail;
  await tap('上月');
  // The table with its totals has to go, and the button to load again to appear.
  expect(screen.queryByText('总计')).toBeNull();
  expect(screen.getByText('刷新')).toBeTruthy();
});

test('the overview of today is that of the new day after midnight', async () => {
  // Ten minutes before midnight; the 15 minutes waited below lead to 00:05 on the 21st.
  jest.setSystemTime(new Date(2026, 4, 20, 23, 50));
  const backend = await openScreen('statistics');
  await after(15 * 60_000);
  expect(backend.bodiesTo(SURVEY).at(-1)).toMatchObject({
    minTime: timeOf('2026-05-21 00:00:00'),
    maxTime: timeOf('2026-05-21 23:59:59'),
  });
});

test('the evening message is switched back when that was not stored', async () => {
  const backend = await openScreen('statistics');
  // Looked up at each use, so that it is the switch as last rendered.
  const toggle = () => screen.getByRole('switch');
  await tap(toggle());
  expect(backend.bodiesTo('/b/employee/updateInfo')).toEqual([{ pushStatisticsToggle: 1 }]);
  expect(toggle()).toBeChecked();
  // The first tap has stored 1. The second one is refused, so the switch must stand at on again.
  backend.answers['/b/employee/updateInfo'] = fail;
  await tap(toggle());
  expect(toggle()).toBeChecked();
  expect(toasts()).toEqual(['操作成功！', '系统繁忙']);
});

test('contracts by their states, as sentences', () => {
  const customers = (count: number) =>
    Array.from({ length: count }, (_, index) => ({ name: `客${index + 1}` }));
  const line = (state: number, count: number) =>
    contractLine({ state, count, dictionaryList: customers(count) });
  // The number of customers follows the last name directly: 客3 and 3人 read as 客33人. With ten or
  // more customers, 等 comes between the tenth name and the number.
  expect(line(1, 3)).toBe('服务中：3个，客户名单（客1,客2,客33人）。');
  expect(line(4, 12)).toMatch(/^已完成：12个，客户名单（客1,.*,客10等12人）。$/);
  expect(line(0, 10)).toMatch(/客10等10人）。$/);
  // A state without a title and without customers leaves just the count.
  expect(line(7, 0)).toBe('0个。');
  const order = (...states: number[]) =>
    newOnesFirst(states.map((state) => ({ state }))).map(({ state }) => state);
  // The new ones, −1, move to the front. The second case tells this from sorting by number, as 1
  // stays ahead of 0.
  expect(order(0, 1, -1)).toEqual([-1, 0, 1]);
  expect(order(-1, 1, 0)).toEqual([-1, 1, 0]);
});

// Both the text '0' and null have to count as a flag that is not set.
test.each([
  { adminFlag: 0, managerFlag: '0' },
  { adminFlag: 0, managerFlag: null },
])('who runs no shop sees only his or her own figures: %j', async (flags) => {
  const backend = await openScreen(
    'statistics',
    { swithIndex: 1 },
    { answers: { '/b/employee/query': () => ({ id: 7, name: '小陈', ...flags }) } },
  );
  expect(screen.getByText('小陈')).toBeTruthy();
  // The list is compared whole, so a request sent before the user was known would show up here.
  // The id 7 goes out as text.
  expect(backend.bodiesTo(CONTRACTS)).toEqual([
    { belongUserId: '7', minTime: '', maxTime: '', productId: '', source: '' },
  ]);
  // The screen opens on the contracts, yet the workers' tab has asked too, narrowed to the same
  // user.
  expect(backend.bodiesTo(AUNTS)).toEqual([
    { pageSize: 30, pageNum: 0, minAddTime: '', maxAddTime: '', addUserId: '7' },
  ]);
});

test.each(['statistics', 'BusinessStatistics'] as const)(
  'the tabs of %s ask nothing twice',
  async (name) => {
    const { requests } = await openScreen(name);
    // Path and body together, because one path may well be asked twice with different bodies.
    const asked = requests.map(({ path, body }) => `${path} ${JSON.stringify(body)}`);
    // A `Set` drops repeats and keeps the order, so the two lists are equal just when no request
    // was repeated.
    expect(asked).toEqual([...new Set(asked)]);
  },
);

test('without the user’s rights no figures are asked for, until a filter asks for them again', async () => {
  const backend = await openScreen(
    'statistics',
    { swithIndex: 3 },
    {
      os: 'ios',
      answers: { '/b/employee/query': fail },
    },
  );
  expect(toasts()).toEqual(['系统繁忙']);
  expect(backend.bodiesTo(CLUES)).toEqual([]);
  // With the failure removed, the path is answered again.
  delete backend.answers['/b/employee/query'];
  await openFilter(3);
  // Choosing makes `choose` load the user once more, as that had failed. The single request that
  // follows already bears the choice.
  await tap('意向强');
  expect(backend.bodiesTo(CLUES)).toEqual([
    { minAddTime: '', maxAddTime: '', source: '', lab: '意向强' },
  ]);
});

test('a filter whose options can’t be read says why, and not that there are none', async () => {
  await openScreen(
    'statistics',
    { swithIndex: 3 },
    { os: 'ios', answers: { '/b/shoplibrary/queryPageList': fail } },
  );
  await openFilter(3);
  // Compared as sets, so it does not matter how often the message came up.
  expect(new Set(toasts())).toEqual(new Set(['系统繁忙']));
});

test('the evening message that is switched on tells nothing of who the user is', async () => {
  // The user's record fails throughout, while storing the switch succeeds.
  const answers = { '/b/employee/query': fail };
  const backend = await openScreen('statistics', undefined, { answers, token: 'sample-E1003' });
  await tap(screen.getByRole('switch'));
  expect(backend.requestsTo('/b/employee/updateInfo')).toHaveLength(1);
  await tap('合同');
  // A stored switch is no answer about the user's rights, so the contracts go on waiting for one.
  expect(backend.requestsTo('/b/statistics/contractStatistics')).toEqual([]);
});

test('a range of days of the user’s own, in the leads', async () => {
  const backend = await openScreen(
    'statistics',
    { swithIndex: 3 },
    {
      os: 'ios',
      answers: {
        [CLUES]: () => ({ unContactNum: 10, followingNum: 5, completedContractAmount: 12345 }),
      },
    },
  );
  const widthOf = (name: string) => screen.getByTestId(name).props.style.flat().at(-1).width;
  // The largest count, 10, gets the width 220, and 5 gets half of it. The count that the answer
  // lacks gets 0.
  expect([widthOf('待跟进'), widthOf('跟进中'), widthOf('已签约')]).toEqual([220, 110, 0]);
  // 12345 fen are 123.45 yuan; the amount that is missing reads as 0.00.
  expect(screen.getByText(/已完成：123\.45元；服务中：0\.00元/)).toBeTruthy();

  await openFilter(0);
  await tap('其他', 1000);
  // Here both ends are needed, unlike in the overview. The dialog stays open after the refusal, so
  // the next dates can be confirmed without another tap.
  await confirmDates('2026-05-02', '');
  expect(toasts()).toEqual(['未选择时间！']);
  await confirmDates('2026-05-02', '2026-05-02');
  // Place 0 is the request made on opening. The bounds are text because `PeriodFilter` turns them
  // into strings.
  expect(backend.bodiesTo(CLUES)[1]).toMatchObject({
    minAddTime: String(timeOf('2026-05-02 00:00:00')),
    maxAddTime: String(timeOf('2026-05-02 23:59:59')),
  });
  expect(screen.getByText('2026-05-02至2026-05-02')).toBeTruthy();
});

test('a usual period ends at the moment of each question', async () => {
  const backend = await openScreen('statistics', { swithIndex: 1 }, { os: 'ios' });
  await openFilter(0);
  await tap('本周');
  await tap('客户');
  await openFilter(0);
  await tap('本月');
  // A function, since it has to read the newest requests both before and after the pause.
  const last = () => [
    backend.bodiesTo(CONTRACTS).at(-1)!.maxTime,
    backend.bodiesTo(CLUES).at(-1)!.maxAddTime,
    backend.bodiesTo(VISITS).at(-1)!.maxOperateTime,
  ];
  const endOfDay = timeOf('2026-05-20 23:59:59');
  // For this week just a number is expected at first; its end is compared with the clock once the
  // day has changed.
  expect(last()).toEqual([expect.any(Number), endOfDay, endOfDay]);
  await turnApp('background');
  // A whole day in the background: on return each tab has to ask with bounds counted from the
  // 21st.
  await after(24 * 3600_000);
  await turnApp('active');
  await after(1000);
  const nextDay = timeOf('2026-05-21 23:59:59');
  expect(last()).toEqual([expect.any(Number), nextDay, nextDay]);
  expect(last()[0]).toBeGreaterThan(timeOf('2026-05-21 10:00:00'));
});

test('the host’s sheet hands back a period without its bounds', async () => {
  const backend = await openScreen('statistics', { swithIndex: 1 });
  // The answer has a text and a value but no `start` or `end`, so the bounds have to be found
  // again by the value '4'.
  phone.answers['extra.showChoosePicker'] = { value: [{ text: '上个月', value: '4' }] };
  await openFilter(0);
  // Chosen again, it is asked again.
  await tap('上个月');
  const lastMonth = {
    minTime: timeOf('2026-04-01 00:00:00'),
    maxTime: timeOf('2026-04-30 23:59:59'),
  };
  // The slice leaves out the request made on opening, before a period was chosen.
  expect(backend.bodiesTo(CONTRACTS).slice(1)).toMatchObject([lastMonth, lastMonth]);
});

test('a worker’s picture leads to her résumé', async () => {
  await openScreen('statistics', { swithIndex: 2 });
  await tap('王桂兰');
  expect(shown()).toMatchObject({
    name: 'AuntDetail',
    params: { id: 10001, pageRequest: 'statistics' },
  });
});

test('visits go back month by month, and a month that failed shows no other’s sums', async () => {
  const day = { module: 1, callPhoneCount: 3, feedbackCount: 1, browseCount: 40 };
  const backend = await openScreen(
    'statistics',
    { swithIndex: 4 },
    {
      answers: {
        [VISITS]: () => [
          { operateTime: timeOf('2026-05-19 12:00:00'), operateCountList: [day] },
          {
            operateTime: timeOf('2026-05-18 12:00:00'),
            operateCountList: [day, { ...day, module: 3 }],
          },
        ],
      },
    },
  );
  // Three entries over two days, each with 3, 1 and 40, are added up across the kinds of page.
  expect(screen.getByText('9/3/120')).toBeTruthy();
  expect(screen.getByText('05月19日')).toBeTruthy();
  // May is the current month, so there is nothing after it: a toast comes up and no request goes
  // out, as the list at the end confirms.
  await tap('下一月');
  expect(toasts()).toEqual(['没有更多的记录了哦']);
  backend.answers[VISITS] = fail;
  await tap('上一月');
  // The title moves to April although its figures failed, which is why those of May must not
  // remain below it.
  expect(screen.getByText('2026年4月')).toBeTruthy();
  expect(screen.queryByText('9/3/120')).toBeNull();
  // The current month ends with today, a past one with its own last day.
  expect(backend.bodiesTo(VISITS)).toEqual([
    {
      minOperateTime: timeOf('2026-05-01 00:00:00'),
      maxOperateTime: timeOf('2026-05-20 23:59:59'),
    },
    {
      minOperateTime: timeOf('2026-04-01 00:00:00'),
      maxOperateTime: timeOf('2026-04-30 23:59:59'),
    },
  ]);
});

test('the charts’ filters send a service as each kind of figures knows it', async () => {
  const backend = await openScreen('BusinessStatistics');
  // The filter titles occur once in each tab, and hidden tabs count as well, so `tab` picks the
  // one to press.
  const choose = async (title: string, option: string, tab: number) => {
    await after(500, () =>
      fireEvent.press(screen.getAllByText(title, { includeHiddenElements: true })[tab]!),
    );
    await tap(option);
  };
  await choose('类型', '月嫂', 0);
  await choose('日期', '全部', 0);
  // The service chosen first survives the choice of a date, and workers get it by name, without a
  // `productId`.
  expect(backend.bodiesTo(AUNTS).at(-1)).toEqual({
    pageSize: 30,
    pageNum: 0,
    jobIntensionsList: ['月嫂'],
    minAddTime: '',
    maxAddTime: '',
    addTimeRange: 0,
  });
  await tap('合同统计');
  await choose('类型', '月嫂', 1);
  await choose('日期', '上个月', 1);
  await choose('人员', '全部', 1);
  // Contracts get the same service by its id. The code 4 is the place of 上个月 among the periods and
  // is sent beside the bounds worked out from it.
  expect(backend.bodiesTo('/b/contract/countStatistics').at(-1)).toEqual({
    minAddTime: timeOf('2026-04-01 00:00:00'),
    maxAddTime: timeOf('2026-04-30 23:59:59'),
    addTimeRange: 4,
    productId: '1103',
    userName: '全部',
    addUserId: '',
  });
  // Nothing is compared after this: drawing the bars just must not throw.
  await tap('柱状图');
});

test('the mark stays with the colleague who was chosen', async () => {
  const STAFF = '/b/employee/queryPageList';
  const staff = (...names: string[]) => ({
    dataList: names.map((name) => ({ id: name, name, state: 1 })),
  });
  const backend = await openScreen('BusinessStatistics', undefined, {
    answers: { [STAFF]: () => staff('甲一', '乙二') },
  });
  await tap(screen.getAllByText('人员')[0]!);
  await tap('乙二');
  // A newcomer at the top moves 乙二 from the second place to the third, where a mark kept by place
  // would miss him or her.
  backend.answers[STAFF] = () => staff('丙三', '甲一', '乙二');
  await turnApp('background');
  await after(3600_000);
  await turnApp('active');
  await tap(screen.getAllByText('人员')[0]!);
  // The lookup throws when no such button is marked, so it needs no `expect`.
  screen.getByRole('button', { name: '乙二', selected: true });
});

test('a filter whose options did not come asks for them again', async () => {
  const STAFF = '/b/employee/queryPageList';
  const backend = await openScreen(
    'statistics',
    { swithIndex: 3 },
    { os: 'ios', answers: { [STAFF]: fail } },
  );
  // Replaced after the screen has opened, so the list has failed once and opening the filter must
  // load it again.
  backend.answers[STAFF] = () => ({ dataList: [{ id: 7, name: '小陈', state: 1 }] });
  await openFilter(1);
  await tap('小陈');
  // A chosen colleague's id is sent as it came, the number 7, whereas the user's own id goes out
  // as text.
  expect(backend.bodiesTo(CLUES).at(-1)).toMatchObject({ addUserId: 7 });
});
