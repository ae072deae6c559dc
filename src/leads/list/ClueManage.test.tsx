/*
 * Drives the customers tab and the lead filter screen on a simulated phone against a simulated
 * backend, and checks the texts shown and the requests sent. The first two tests call the row text
 * and date functions directly; the later ones open a screen, tap by visible text, then read texts,
 * toasts or the request log. The backend's `answers` and `state` can be changed in mid-test, so
 * order matters: a changed answer shows up with the next tap that loads. Some tests also move the
 * clock by hand, because the row texts depend on the current time.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  turnApp,
  type,
} from '../../../simulator/phone/openScreen';
import { pressBack } from '../../../simulator/phone/BackHandler';
import type { Handlers } from '../../../simulator/backend/handlers';
import { phone } from '../../../simulator/phone/phone';
import { dayjs } from '../../services/values/dates';
import { navigationRef } from '../../services/navigation/navigationRef';
import type { ClueInfo } from '../../shared/lead/records';
import { clueBoxes, POOL, SIGNED } from './clueBoxes';
import { followLines, nextFollowLine, tagOf } from './clueRowTexts';

const LIST = '/b/clue/queryPageList';
const COUNTS = '/b/clue/countStatistics';
const FOLLOWS = '/b/clue/followStatistics';
const FOLLOW = '/b/clue/createFollow';
const HOUR = 3_600_000;

/**
 * The smallest lead that the tests need; `changes` is spread last, so it can override the id and
 * the state as well.
 */
const lead = (changes: Partial<ClueInfo> = {}): ClueInfo => ({ id: 1, state: 1, ...changes });
/**
 * The note's time counts back from the current clock, so 95 hours is 3 days and 23 hours, one hour
 * short of the fourth full day. The `<br>` in the content is there for the row that expects one
 * unbroken line.
 */
const followed = (hoursAgo: number) =>
  lead({ lastFollow: { addTime: Date.now() - hoursAgo * HOUR, content: '已加微信<br>在商量' } });

// The second column is a function, so that each lead is built while its own test runs and its age
// is counted from then. Where `tagOf` gets no position, the expected text is that of a lead
// waiting for a follow-up, even with a note from an hour ago.
test.each([
  ['3 days and 23 hours ago', () => tagOf(followed(95), 0).text, '近期跟进'],
  ['4 days ago', () => tagOf(followed(96), 1).text, '4天未跟进'],
  ['never', () => tagOf(lead(), 0).text, '待跟进'],
  ['signed, without a note', () => tagOf(followed(1), SIGNED).text, ''],
  ['in the pool', () => tagOf(lead({ state: 9 }), POOL).color, '#E80D0D'],
  ['outside of the tab', () => tagOf(followed(1)).text, '待跟进'],
  ['a broken line', () => followLines(followed(1))?.what, '跟进:已加微信在商量'],
  [
    'without a next time',
    () => nextFollowLine(lead({ lastFollow: { nextFollowTime: '0' as never } })),
    '',
  ],
  [
    'a note in digits',
    () => followLines(lead({ lastFollow: { content: 6000 as never } }))?.what,
    '跟进:6000',
  ],
])('tag and lines of a lead followed %s', (_, read, expected) => expect(read()).toBe(expected));

// 31 May 2026 is a Sunday and 1 June a Monday. The Sunday still belongs to the week from 25 May,
// and one day later that same week has become last week. For 5 January 2027 the previous month
// lies in another year.
test('weeks run from Monday, and January looks back at December', () => {
  const boundsOn = (day: string, name: string) => {
    const filter = clueBoxes[0]!.filters.find((candidate) => candidate.name === name)!;
    // The day is handed in as `now`, so the system clock plays no part here. A filter without an
    // upper bound gives undefined, which the next line passes through unformatted.
    const { minAddTime, maxAddTime } = filter.param!(dayjs(day));
    return [minAddTime, maxAddTime].map((time) => time && dayjs(time).format('MM-DD HH:mm:ss'));
  };
  expect(boundsOn('2026-05-31 12:00', '本周录入')).toEqual(['05-25 00:00:00', undefined]);
  expect(boundsOn('2026-06-01 12:00', '上周录入')).toEqual(['05-25 00:00:00', '05-31 23:59:59']);
  expect(boundsOn('2027-01-05 12:00', '上月录入')).toEqual(['12-01 00:00:00', '12-31 23:59:59']);
});

/**
 * Opens Home and then moves to the tab, waiting 500 ms so that its first requests are in the log.
 * A test that counts them must call `asked` once to clear those away.
 */
async function openTab() {
  const backend = await openScreen('Home', undefined, { below: [] });
  await after(500, () => navigationRef.navigate('Home', { screen: 'cluemanage' }));
  /** Paths that were asked since the last look. */
  const asked = () => {
    // The paths come out in this fixed order, whatever order the requests had, so the expectations
    // below say nothing about sequence.
    const paths = [LIST, COUNTS, FOLLOWS].filter((path) => backend.requestsTo(path).length);
    const count = backend.requestsTo(LIST).length;
    const query = backend.bodiesTo(LIST).at(-1);
    // Empties the shared log in place, after count and query were read from it. Without this the
    // next look would count the earlier requests again.
    backend.requests.length = 0;
    return { paths, count, query };
  };
  return { backend, asked };
}

test('each choice loads what it changes, once', async () => {
  const { asked } = await openTab();
  expect(asked()).toMatchObject({ paths: [LIST, COUNTS, FOLLOWS], count: 1, query: { state: 1 } });
  // The same filter is tapped twice on purpose: choosing it again must load list and counts anew.
  // The badges are not asked, since their query depends on the box and the selection but not on
  // the quick filter.
  for (const filter of ['本月录入', '本月录入']) {
    await tap(filter);
    expect(asked()).toMatchObject({
      paths: [LIST, COUNTS],
      count: 1,
      query: { minAddTime: expect.any(Number) },
    });
  }
  await tap('失效公共池');
  expect(asked()).toMatchObject({ paths: [LIST, COUNTS, FOLLOWS], query: { state: 9 } });
  // A tap on the box that is already chosen must ask for nothing, unlike a second tap on a filter.
  await tap('失效公共池');
  expect(asked().paths).toEqual([]);
  // The first box still has the month filter from above, because the tab keeps one filter per box.
  await tap('待跟进线索');
  expect(asked().query).toHaveProperty('minAddTime');

  await tap('排序');
  await tap('按录入时间-旧的排前');
  expect(asked().query.sortInfos).toEqual([{ field: 'addTime', sort: 'asc' }]);
  await tap('筛选');
  await after(500, () => {
    // Stands in for the filter screen: its callback is called with a choice through the route's
    // params, then the screen is left as a user would leave it.
    (shown().params as any).onSelect({ employee: { text: '王店长', value: 'E1001' } });
    navigationRef.goBack();
  });
  expect(asked()).toMatchObject({ count: 1, query: { dealUserId: 'E1001' } });
});

test('a row says of each day what it is by then, over midnight and after a night, also without a network', async () => {
  // Months count from 0, so this is 10 June at 18:00 and the next follow-up is on 12 June at
  // 10:00. Seven hours later it is 01:00 on 11 June, so the day after tomorrow has become
  // tomorrow.
  jest.setSystemTime(new Date(2026, 5, 10, 18));
  const { backend } = await openTab();
  const nextFollowTime = new Date(2026, 5, 12, 10).getTime();
  backend.answers[LIST] = () => ({
    dataList: [{ ...followed(0), customerName: '王女士', lastFollow: { nextFollowTime } }],
  });
  await tap('本月录入');
  screen.getByText('下次跟进：后天 10:00');
  await after(7 * HOUR);
  screen.getByText('下次跟进：明天 10:00');
  await turnApp('background');
  jest.setSystemTime(new Date(2026, 5, 12, 8));
  // Offline before the app wakes, so the new text has to come from the lead already held and not
  // from a fresh answer.
  backend.state = 'offline';
  await turnApp('active');
  screen.getByText('下次跟进：今天 10:00');
});

test('counts and badges stay until the next answer, over a failure too', async () => {
  const { backend } = await openTab();
  // Matches texts made up of digits alone or of two dashes, which covers the box counts and the
  // badges in one list, in the order they are drawn.
  const shownNumbers = () => screen.getAllByText(/^(\d+|--)$/).map(({ props }) => props.children);
  const before = shownNumbers();
  // Set after `before` was taken. The first box would show 1 if it got this answer, so equality
  // further down proves that its earlier badges were kept.
  backend.answers[FOLLOWS] = ({ body }) => ({ totalNum: body.state === 9 ? 77 : 1 });
  await tap('失效公共池');
  screen.getByText('77');
  backend.state = 'error';
  await tap('待跟进线索');
  expect(shownNumbers()).toEqual(before);
  await tap('排序');
  await tap('按录入时间-旧的排前');
  expect(shownNumbers()).toEqual(before);
  // Those of everybody tell nothing about one of them.
  await tap('筛选');
  await after(500, () => {
    (shown().params as any).onSelect({ employee: { text: '王店长', value: 'E1001' } });
    navigationRef.goBack();
  });
  // Four dashes for the four boxes and no badge at all: the numbers held belong to another
  // selection, and the backend still fails.
  expect(shownNumbers()).toEqual(['--', '--', '--', '--']);
});

test('the filter keeps a source that moved, and drops a label that was deleted', async () => {
  const onSelect = jest.fn();
  // The label 77 is in no answer, so it has to go. The source was saved with value 2, but its text
  // now stands at position 1 of the answer; it is found by text and handed back with value 1.
  const filterSelect = { lab: { text: '旧标签', value: 77 }, source: { text: '抖音', value: 2 } };
  const answers: Handlers = {
    '/b/shoplibrary/queryPageList': ({ body }) => ({
      dataList: body.type === 5 ? [{ content: '门店' }, { content: '抖音' }] : [],
    }),
  };
  await openScreen('ClueFilter', { filterSelect, onSelect }, { answers });
  expect(screen.queryByText('旧标签')).toBeNull();
  const moved = screen.getByRole('button', { name: '抖音' });
  expect(moved.props.accessibilityState.selected).toBe(true);
  await tap('确定');
  expect(onSelect).toHaveBeenCalledWith({ source: { text: '抖音', value: 1 } });
});

test('the customers of a colleague whose account is disabled are still found', async () => {
  const onSelect = jest.fn();
  // The backend answers for one state at a time, so both states must be asked. The disabled
  // colleague stands first here but is expected after the active one.
  const staff = [
    { id: 'E1', name: '李晓梅', state: 2 },
    { id: 'E2', name: '周倩', state: 1 },
  ];
  const answers: Handlers = {
    '/b/employee/queryPageList': ({ body }) => ({
      dataList: staff.filter(({ state }) => state === body.state),
    }),
  };
  await openScreen('ClueFilter', { onSelect }, { answers });
  const names = screen.getAllByText(/周倩|李晓梅/).map(({ props }) => props.children);
  expect(names.slice(0, 2)).toEqual(['周倩', '李晓梅']);
  await tap(screen.getAllByText('李晓梅')[0]!);
  await tap('确定');
  expect(onSelect).toHaveBeenCalledWith({ employee: { text: '李晓梅', value: 'E1' } });
});

test('a follow-up from the row stays open with its text until it is saved', async () => {
  const { backend } = await openTab();
  await tap('写跟进');
  await tap('确定');
  expect(toasts()).toEqual(['请填写跟进信息']);
  await type('请填写跟进信息', '周末再打');
  await tap('明天10:00');
  // Closing and reopening the panel for the same lead must keep both the text and the chosen time;
  // the request at the end checks the two.
  await tap('关闭面板');
  await tap('写跟进');
  // The back key belongs to the screen on top.
  await after(500, () => navigationRef.navigate('ChooseClue'));
  // With another screen on top, back must leave that screen and not close the panel underneath,
  // whose text is needed again below.
  await after(500, () => void pressBack());
  expect(shown().name).toBe('Home');
  // A failed save leaves the panel open with its text, so the second tap can send the same
  // follow-up.
  backend.state = 'error';
  await tap('确定');
  expect(toasts().at(-1)).toBe('系统繁忙，请稍后再试');
  screen.getByDisplayValue('周末再打');
  backend.state = 'ok';
  await tap('确定');
  expect(screen.queryByDisplayValue('周末再打')).toBeNull();
  expect(backend.bodiesTo(FOLLOW).at(-1)).toMatchObject({
    clueState: 1,
    content: '周末再打',
    nextFollowTime: dayjs().startOf('day').add(1, 'day').hour(10).valueOf(),
  });
  // Another lead begins with an empty panel.
  await tap('写跟进');
  screen.getByPlaceholderText('请填写跟进信息');
  expect(screen.queryByDisplayValue('周末再打')).toBeNull();
});

test.each([
  ['a closed', () => tap('关闭面板'), () => tap('写跟进')],
  ['an open', () => turnApp('background'), () => turnApp('active')],
])('a next time that was left in %s panel does not go out once it has passed', async (...part) => {
  const [, leave, comeBack] = part;
  const { backend } = await openTab();
  await tap('写跟进');
  await tap('明天10:00');
  await leave();
  // Tomorrow at 10:00 is at most 34 hours ahead, so a jump of 48 hours passes it at whatever hour
  // the test runs.
  jest.setSystemTime(Date.now() + 48 * HOUR);
  await comeBack();
  await type('请填写跟进信息', '周末再打');
  await tap('确定');
  // The follow-up still goes out, exactly once, with the passed time replaced by null.
  expect(backend.bodiesTo(FOLLOW)).toMatchObject([{ nextFollowTime: null }]);
});

test('a call is noted at the lead; one from the pool is taken over, unless it was his own', async () => {
  const { backend } = await openTab();
  // While the phone lacks this ability no call can start, so the tap must not leave a note of one.
  phone.lack = ['link.tel'];
  await tap('打电话');
  expect(backend.bodiesTo(FOLLOW)).toEqual([]);
  phone.lack = [];
  await tap('打电话');
  expect(backend.bodiesTo(FOLLOW)).toMatchObject([{ content: '拨打了电话' }]);
  backend.answers[FOLLOW] = () => null;
  backend.answers[LIST] = () => ({
    dataList: [
      { ...lead({ state: 9 }), id: 7, customerPhone: '138', dealUserId: 'E1001' },
      { ...lead({ state: 9 }), id: 8, customerPhone: '139', dealUserId: 'E1002' },
      { ...lead({ state: 9 }), id: 9 },
    ],
  });
  // Taking over looks the lead up first. This answer repeats the asked id and says that the lead
  // is still in the pool.
  backend.answers['/b/clue/query'] = ({ body }) => lead({ id: body.id, state: 9 });
  await tap('失效公共池');
  phone.calls = [];
  for (const button of screen.getAllByText('我来跟进'))
    await after(500, () => fireEvent.press(button));
  expect(toasts()).toEqual(['不能分配给当前归属员工']);
  // The first request is the note of the call above, hence the slice. Of the three pool leads one
  // is sent: lead 7 already belongs to E1001, who is also the new owner in the request, and lead 9
  // has neither phone nor owner.
  expect(backend.bodiesTo(FOLLOW).slice(1)).toMatchObject([
    {
      clueId: 8,
      clueState: 1,
      followUserId: 'E1001',
      content: expect.stringMatching(/^线索归属变更为./),
    },
  ]);
});

test('a lead that a colleague has just taken from the pool is neither taken from her nor assigned', async () => {
  const { backend } = await openTab();
  await tap('失效公共池');
  // The list still shows the lead in the pool while the lookup says that a colleague has it. Both
  // buttons must trust the lookup, so two toasts appear and neither path gets a request.
  const taken = lead({ state: 1, dealUserId: 'E1002', dealUserName: '李晓梅' });
  backend.answers['/b/clue/query'] = () => taken;
  phone.calls = [];
  await tap('我来跟进');
  await tap('分配给');
  await after(500, () => {
    (shown().params as any).callback([{ id: 'E1003' }]);
    navigationRef.goBack();
  });
  expect(toasts()).toEqual(['客户已由李晓梅跟进', '客户已由李晓梅跟进']);
  expect([FOLLOW, '/b/clue/assign'].flatMap(backend.bodiesTo)).toEqual([]);
});
