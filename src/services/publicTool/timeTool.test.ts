import { dayjs } from '../dates';
import { timeTool } from './timeTool';

const at = (day: number, time: string) =>
  dayjs(`${dayjs().add(day, 'day').format('YYYY-MM-DD')} ${time}`).valueOf();
const full = (time: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');

test.each([0, '', ' ', undefined, null])('no time (%j) is no text', (time) => {
  expect([timeTool.YYYY_MM_DD(time), timeTool.friendConvertTime(time)]).toEqual(['', '']);
});

test.each([
  [0, '23:10:00', '今天 23:10'],
  [1, '23:00:00', '明天 23:00'],
  [2, '23:30:00', '后天 23:30'],
  [-1, '10:00:00', full(at(-1, '10:00:00'))],
  [3, '10:00:00', full(at(3, '10:00:00'))],
])('%i days ahead at %s reads %s', (day, time, text) => {
  expect(timeTool.friendConvertTime(at(day, time))).toBe(text);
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
