/*
 * Drives the reminders screen, its sheet, the form on its own and the workbench panel against a
 * simulated phone and back end, and checks some helpers directly. The screen tests act through
 * visible texts or a component's props, and read the outcome from what shows, from toasts and from
 * the recorded requests. The clock is set before each test, and the expected headings and times
 * depend on it. `backend.state` decides how the requests that follow are answered.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Modal, SectionList } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { phone } from '../../../../simulator/phone/phone';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  turnApp,
  type,
} from '../../../../simulator/phone/openScreen';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { TouchableOpacity } from '../../../look/primitives';
import { dayjs } from '../../../services/values/dates';
import { AddRemindForm } from '../../../shared/reminders/AddRemindForm';
import { WorkspaceRemindPanel, type WorkspaceRemindPanelHandle } from './ReminderPanel';
import { alertTimeOf, labelsOf, timeChoices } from '../../../shared/reminders/reminderTimes';
import { shortenText } from './shortenText';

const QUERY = '/b/taskremind/queryPageList';
/**
 * Noon of 31 May, as months count from 0. Tomorrow thus falls in another month, and the next month
 * has no 31st.
 */
const now = new Date(2026, 4, 31, 12);

beforeEach(() => jest.setSystemTime(now));

async function openReminders() {
  const backend = await openScreen('Remind');
  // State, page and name of each list request so far, in order. Tests slice off the two that
  // opening the screen sends.
  const asked = () =>
    backend.bodiesTo(QUERY).map(({ state, pageNum, name }) => [state, pageNum, name]);
  return { backend, asked };
}

const pendingList = () => screen.UNSAFE_getAllByType(SectionList)[0]!;
const reachEnd = () => after(500, () => fireEvent(pendingList(), 'endReached'));

test('reminders stand under their days and open their lead', async () => {
  await openReminders();
  // Hidden elements count too, because yesterday's heading belongs to the list of the other tab. 2
  // June is two days ahead and so keeps its plain date.
  for (const heading of ['今日提醒:', '明日提醒:', '2026年06月02日', '昨日提醒']) {
    screen.getByText(heading, { includeHiddenElements: true });
  }
  await tap('提醒王桂兰明天上午面试带好健康证');
  expect(shown().name).toBe('Remind');
  await tap('安排赵女士与两位月嫂视频面试');
  expect(shown()).toMatchObject({ name: 'ClueDetails', params: { clueId: 20003 } });
});

test('on the next day, with the list still open, the reminders of that day are called so', async () => {
  await openReminders();
  // Only the clock moves, to the next morning. Bringing the app to the front must be enough to
  // have the headings worked out again.
  jest.setSystemTime(new Date(2026, 5, 1, 8));
  await turnApp('active');
  expect(pendingList().props.sections[0]).toMatchObject({
    title: '今日提醒:',
    data: [{ content: '安排赵女士与两位月嫂视频面试' }],
  });
});

test('the tap that closes a swiped row opens nothing', async () => {
  await openReminders();
  // The order of the calls matters: the first tap falls after the closing has begun and before it
  // has ended, and must be swallowed. Once `onSwipeableClose` has run, the same tap opens the
  // lead.
  const row = screen.UNSAFE_getAllByType(Swipeable)[2]!.props;
  row.onSwipeableWillOpen();
  row.onSwipeableWillClose();
  await tap('安排赵女士与两位月嫂视频面试');
  row.onSwipeableClose();
  expect(shown().name).toBe('Remind');
  await tap('安排赵女士与两位月嫂视频面试');
  expect(shown().name).toBe('ClueDetails');
});

test('a chip loads both lists anew, also the same chip on the other tab', async () => {
  const { asked } = await openReminders();
  expect(asked()).toEqual([
    [0, 0, ''],
    [1, 0, ''],
  ]);
  const choose = () => after(500, () => fireEvent.press(screen.getAllByText('面试')[0]!));
  await choose();
  await tap('过期提醒');
  await choose();
  // Read these as two pairs, one for each press, with the list of the shown tab first. The expired
  // list still has no name at the first press; at the second, the pending list keeps the one
  // chosen before.
  expect(asked().slice(2)).toEqual([
    [0, 0, '面试'],
    [1, 0, ''],
    [1, 0, '面试'],
    [0, 0, '面试'],
  ]);
});

test('paging goes on without a gap after a reminder was deleted', async () => {
  const { backend } = await openReminders();
  // The button takes no press before its row was swiped.
  const remove = () =>
    after(500, () =>
      screen
        .UNSAFE_getAllByType(TouchableOpacity)
        .find(({ props }) => props.children.props?.children === '删除')!
        .props.onPress(),
    );
  // The refused deletion comes first, so that the paging below also covers a failed attempt.
  backend.state = 'error';
  await remove();
  expect(toasts().at(-1)).toBe('删除失败');
  backend.state = 'ok';
  await remove();
  expect(toasts().at(-1)).toBe('删除成功');
  // With ten rows to a page, deleting one of the first ten takes `nextPage` in `usePagedRows` from
  // 1 to 0. Page 0 is then asked again, and only the row not yet held is added. An end reported
  // right after a removal is passed over, so not each round has to load.
  for (let pull = 0; pull < 5; pull++) await reachEnd();
  const ids = pendingList().props.sections.flatMap(({ data }: any) =>
    data.map(({ id }: any) => id),
  );
  expect(ids).toHaveLength(24);
  // The length shows that no row was left out; the set shows that none came in twice.
  expect(new Set(ids).size).toBe(24);
});

test('the sheet adds a reminder once, after its checks', async () => {
  const { backend, asked } = await openReminders();
  await tap('添加提醒');
  screen.getByText('增加提醒待办(自己和店长可见)');
  // Searches inside the sheet only, since the screen behind it may hold the same labels.
  const sheet = () => within(screen.UNSAFE_getAllByType(Modal)[0]!);
  const press = (text: string) => after(500, () => fireEvent.press(sheet().getByText(text)));
  // The picker's answer is laid down before the press that asks for it. The field is found by its
  // prompt or, once it shows a time, by the seconds at its end.
  const chooseTime = async (...value: string[]) => {
    phone.answers['extra.showChoosePicker'] = { value };
    await after(500, () => fireEvent.press(sheet().getByText(/^请选择提醒时间|:00$/)));
  };

  // Each of the three confirmations stops at the next check: no type, no time, then a time equal
  // to the present one, which is not late enough.
  await press('确定');
  await press('收款');
  await press('确定');
  await chooseTime('5月', '31日(日)', '12:00');
  await press('确定');
  expect(toasts()).toEqual(['请选择提醒类型！', '请选择提醒时间！', '提醒时间需大于当前时间！']);
  // Month 13 is January of the next year.
  await chooseTime('13月', '5日(二)', '09:30');
  screen.getByText('2027-01-05 09:30:00');
  // The field keeps the outer spaces; they are cut off only in what is sent, and the inner one
  // stays.
  await type('请输入', ' 收 尾款 ');
  screen.getByDisplayValue(' 收 尾款 ');

  backend.state = 'error';
  await press('确定');
  expect(toasts().at(-1)).toBe('添加失败,请稍后重试');
  backend.state = 'ok';
  // The first press is not awaited, so the second comes while the request is still under way. The
  // `slice(1)` below drops the failed attempt, and exactly one body must remain.
  fireEvent.press(sheet().getByText('确定'));
  await press('确定');
  expect(toasts().at(-1)).toBe('添加成功');
  expect(screen.queryByText('增加提醒待办(自己和店长可见)')).toBeNull();
  expect(
    backend
      .requestsTo('/b/taskremind/add')
      .slice(1)
      .map(({ body }) => body),
  ).toEqual([
    { appointTime: String(+new Date(2027, 0, 5, 9, 30)), content: '收 尾款', name: '收款' },
  ]);
  await after(1000);
  expect(asked().slice(2)).toEqual([
    [0, 0, ''],
    [1, 0, ''],
  ]);
});

test('on a screen of its own the form links the reminder to its lead', async () => {
  const backend = startPhone('android');
  const callback = jest.fn();
  render(<AddRemindForm clueDetail={{ id: 20003, customerName: '赵女士' }} callback={callback} />);
  await after(500);
  await tap('面试');
  phone.answers['extra.showChoosePicker'] = { value: '2026-06-01 09:00:00' };
  await tap('请选择时间');
  // No `close` was given, so the form stays and can still be filled in. The cancelling must not
  // reach `callback`, whose calls are compared in full below.
  await tap('取消');
  await type('请输入', '收 尾款 ');
  await tap('确定');
  expect(backend.bodiesTo('/b/taskremind/add')[0]).toMatchObject({
    content: '收 尾款',
    linkPage: 1,
    linkParam: { id: 20003 },
  });
  expect(callback.mock.calls).toEqual([
    [
      true,
      { id: expect.anything(), name: '面试', alertTime: '2026-06-01 09:00:00', remark: '收 尾款' },
    ],
  ]);
});

test('times are offered up to January of the next year', () => {
  const today = dayjs(now);
  const months = timeChoices(today);
  expect(months.map((month) => Object.keys(month)[0])).toEqual(
    Array.from({ length: 13 }, (_, index) => `${index + 1}月`),
  );
  // Index 12 is month 13. Each day is an object with one key, made of the day and its weekday; 1
  // January 2027 is a Friday.
  const [january] = Object.values(months[12]!) as any;
  expect(january).toHaveLength(31);
  expect(Object.keys(january[0])).toEqual(['1日(五)']);
  expect(january[0]['1日(五)']).toHaveLength(47);
  expect(labelsOf(today, today)).toEqual(['5月', '31日(日)', '12:00']);
  // On the 31st, a month without one.
  expect(alertTimeOf(['6月', '30日(二)', '00:30'], today)).toBe('2026-06-30 00:30:00');
  expect(labelsOf(dayjs('2027-01-05 09:30:00'), today)).toEqual(['13月', '5日(二)', '09:30']);
});

test('the panel tells what needs attention and keeps it when a load fails', async () => {
  const backend = startPhone('android');
  const navigate = jest.fn();
  const panel = { current: null as WorkspaceRemindPanelHandle | null };
  render(<WorkspaceRemindPanel ref={panel} navigation={{ navigate }} />);
  const refresh = () => after(500, () => panel.current!.refresh());
  // No answer is in yet, so dashes stand for the numbers and no row claims to be empty.
  screen.getByText('近7天到期合同 -- 份、将服务合同 -- 份保险时间异常的合同 -- 份');
  expect(screen.queryByText(/近期暂无/)).toBeNull();
  backend.answers['/b/contract/countIndexStatistics'] = () => ({
    beExpireNum: 2,
    beServiceNum: 0,
    abnormalNum: 1,
  });
  // The empty content makes the row fall back to the name.
  backend.answers['/b/taskremind/queryPageList'] = () => ({
    dataList: [{ name: '回访', content: '' }],
  });
  await refresh();
  screen.getByText('回访');
  screen.getByText('近7天到期合同 2 份、将服务合同 0 份保险时间异常的合同 1 份');
  screen.getByText('李女士的住家保姆需求已分配给您，请尽快联系');
  expect(backend.bodiesTo('/b/taskremind/queryCount')[0]).toEqual({
    minAppointTime: +new Date(2026, 4, 31),
    maxAppointTime: +new Date(2026, 5, 1) - 1,
  });

  // The failed refresh must leave the old message in place, which the tap on it proves.
  backend.state = 'offline';
  await refresh();
  await tap('李女士的住家保姆需求已分配给您，请尽快联系');
  expect(navigate.mock.calls[0]!.slice(0, 2)).toEqual(['message', {}]);
  // An empty answer, unlike a failed one, does replace the text.
  backend.state = 'empty';
  await refresh();
  screen.getByText('近期暂无通知提醒');
  expect(toasts()).toEqual([]);
});

test('a long text loses its middle', () => {
  expect(shortenText('一二三四五六七', 7)).toBe('一二三四五六七');
  // Eight characters exceed the room of 7, so (7 - 1) / 2 = 3 remain at each end, around the
  // ellipsis.
  expect(shortenText('一二三四五六七八', 7)).toBe('一二三…六七八');
});
