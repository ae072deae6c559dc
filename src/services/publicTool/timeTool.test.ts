import { dayjs } from '../values/dates';
import { timeTool } from './timeTool';

const at = (day: number, time: string) =>
  dayjs(`${dayjs().add(day, 'day').format('YYYY-MM-DD')} ${time}`).valueOf();
const full = (time: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');

test.each([0, '0', '0000-00-00', '0000-00-00 00:00:00', '', ' ', '不详', undefined, null])(
  'no time (%j) is no text',
  (time) => {
    expect([timeTool.YYYY_MM_DD(time), timeTool.friendConvertTime(time)]).toEqual(['', '']);
    expect(timeTool.epoch(time)).toBe(0);
  },
);

test('a time is read from a number, a text of its digits and a date text', () => {
  const time = at(0, '10:00:00');
  const past = -315_619_200_000;
  const born = -28_800_000;
  expect(timeTool.YYYY_MM_DD_HH_mm_ss(String(time))).toBe(full(time));
  expect(timeTool.YYYY_MM_DD(String(past))).toBe(timeTool.YYYY_MM_DD(past));
  expect(timeTool.YYYY_MM_DD(String(born))).toBe('1970-01-01');
  expect(['2026-02-01', '20260201'].map(timeTool.YYYY_MM_DD)).toEqual(['2026-02-01', '2026-02-01']);
  expect(timeTool.friendConvertTime(String(time), undefined, time)).toBe('刚刚');
  expect([time, String(time), full(time)].map(timeTool.epoch)).toEqual([time, time, time]);
});

test.each([
  [0, '00:00:00', '今天 00:00'],
  [0, '23:59:59', '今天 23:59'],
  [1, '23:00:00', '明天 23:00'],
  [2, '23:30:00', '后天 23:30'],
  [-1, '10:00:00', full(at(-1, '10:00:00'))],
  [3, '10:00:00', full(at(3, '10:00:00'))],
])('%i days ahead at %s reads %s', (day, time, text) => {
  expect(timeTool.friendConvertTime(at(day, time))).toBe(text);
});

test('lists tell the year of a date where it is another one; the pattern of a caller stands', () => {
  const [past, now] = [dayjs().subtract(1, 'year').valueOf(), Date.now()];
  const years = [dayjs(past).format('YYYY-MM-DD'), dayjs(now).format('MM-DD')];
  expect([past, now].map((time) => timeTool.shortTime(time, 'MM-DD'))).toEqual(years);
  expect(timeTool.friendShortTime(past, 'MM-DD')).toBe(years[0]);
  const plain = dayjs(past).format('MM-DD');
  expect(timeTool.format(past, 'MM-DD')).toBe(plain);
  expect(timeTool.friendConvertTime(past, 'MM-DD')).toBe(plain);
  expect(timeTool.format(past)).toBe(dayjs(past).format());
});

test.each([
  [-10, '刚刚'],
  [5, '刚刚'],
  [59, '59分钟前'],
  [61, '1小时前'],
  [47 * 60, '1天前'],
])('%i minutes ago reads %s', (minutes, text) => {
  const now = Date.now();
  expect(timeTool.friendConvertTime(now - minutes * 60_000, undefined, now)).toBe(text);
});
