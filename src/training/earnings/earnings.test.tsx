/*
 * Tests the arithmetic of the periods with a given time, then drives the earnings screen by taps
 * and judges it mainly by the request bodies that reach the simulated back end. The steps inside a
 * screen test build on each other: a filter stays chosen for the following steps, and its button
 * then carries the name of the choice. Reordering taps therefore changes which labels can be
 * found.
 */
import { screen } from '@testing-library/react-native';
import { openScreen, pull, tap } from '../../../simulator/phone/openScreen';
import { dayjs } from '../../services/values/dates';
import { periodOf } from './periods';

const ORDERS = '/b/courseorder/queryPageList';

// Each row holds the name, the present time and the expected first and last second. This week ends
// at the present moment, whereas this month ends with the present day. The January row makes sure
// that last month crosses into the previous year.
test.each([
  // A Sunday belongs to the week that began on the Monday before.
  ['本周', '2026-03-08 15:30:00', '2026-03-02 00:00:00', '2026-03-08 15:30:00'],
  ['上周', '2026-03-08 15:30:00', '2026-02-23 00:00:00', '2026-03-01 23:59:59'],
  ['本月', '2026-03-08 15:30:00', '2026-03-01 00:00:00', '2026-03-08 23:59:59'],
  ['上月', '2026-01-31 15:30:00', '2025-12-01 00:00:00', '2025-12-31 23:59:59'],
])('%s', (name, now, first, last) => {
  const { minAddTime, maxAddTime } = periodOf(name, dayjs(now));
  const text = (time: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');
  expect([text(minAddTime), text(maxAddTime)]).toEqual([first, last]);
});

test('orders follow tab, staff and course, and amounts can be hidden', async () => {
  const backend = await openScreen('OnlineTrainEarnings');
  // Looks up the latest body at each call, so it has to be called again after a tap.
  const last = () => backend.bodiesTo(ORDERS).at(-1);
  expect(last()).toEqual({
    payState: 1,
    pageNum: 0,
    pageSize: 10,
    sortInfos: [{ field: 'payTime', sort: 'desc' }],
  });
  screen.getByText(/^全部员工、全部课程在全部时间段，共有38笔订单/);
  await tap('隐藏金额');
  screen.getByText(/业务老师订单\d+单共\*{4}元/);

  await tap('全部员工');
  await tap('李晓梅');
  expect(last()).toMatchObject({ teacherId: 'E1002' });
  // The button now reads 李晓梅, so this tap opens the chooser again, and the next one goes back to
  // all staff.
  await tap('李晓梅');
  await tap('全部员工');
  expect(last()).not.toHaveProperty('teacherId');
  await tap('全部课程');
  await tap('直播课');
  expect(last()).toMatchObject({ courseType: 2 });
  expect(last()).not.toHaveProperty('courseCateId');
  // The two taps that follow reopen the chooser and pick the same course again, which must lead to
  // exactly one more request.
  const asked = backend.bodiesTo(ORDERS).length;
  await tap('直播课');
  await tap('直播课');
  expect(backend.bodiesTo(ORDERS)).toHaveLength(asked + 1);
  await tap('直播课');
  await tap('全部课程');
  expect(last()).not.toHaveProperty('courseType');

  await tap('未支付订单');
  expect(last()).toMatchObject({ payState: 0, sortInfos: [{ field: 'addTime', sort: 'desc' }] });
});

test('this week goes on while the orders are in sight, and days of the user’s own are named', async () => {
  // Months count from 0 in a Date, so 4 is May; 20 May 2026 is a Wednesday, and its week began on
  // Monday the 18th.
  jest.setSystemTime(new Date(2026, 4, 20, 10));
  const backend = await openScreen('OnlineTrainEarnings', undefined, { os: 'ios' });
  // Reads the list and the statistics together, because both must cover the same period.
  const bounds = () =>
    [ORDERS, '/b/courseorder/queryOrderStatistics'].map((path) => {
      const { minAddTime, maxAddTime } = backend.bodiesTo(path).at(-1) as Record<string, number>;
      return [minAddTime, maxAddTime].map((time) => dayjs(time).format('MM-DD HH:mm'));
    });
  await tap('选择时间段');
  await tap('本周');
  // An hour and a half later a pull must move the upper bound from 10:00 to 11:30, while the lower
  // one stays on Monday.
  jest.setSystemTime(new Date(2026, 4, 20, 11, 30));
  await pull();
  expect(bounds()).toEqual(Array(2).fill(['05-18 00:00', '05-20 11:30']));

  await tap('本周');
  await tap('其他', 1000);
  await tap('确定', 1000);
  expect(bounds()).toEqual(Array(2).fill(['05-20 00:00', '05-20 23:59']));
  await tap('2026-05-20至2026-05-20');
  await tap('全部时间');
  expect(backend.bodiesTo(ORDERS).at(-1)).not.toHaveProperty('minAddTime');
});
