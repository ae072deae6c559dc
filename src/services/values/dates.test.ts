/** @jest-environment ./simulator/phone/farAway.js */
import { dayjs } from './dates';
import { periodBetween } from './periods';

test('the phone stands in another zone', () => {
  expect(new Date(Date.UTC(2026, 0, 1)).getDate()).toBe(31);
});

test.each([
  ['2026-01-31', '2026-01-30T16:00:00.000Z'],
  ['2026-07-01', '2026-06-30T16:00:00.000Z'],
  // Clocks went an hour ahead in that summer.
  ['1988-06-15', '1988-06-14T15:00:00.000Z'],
  ['1988-12-15', '1988-12-14T16:00:00.000Z'],
])('the day %s begins for the back end at %s', (day, start) => {
  expect(dayjs(day).toISOString()).toBe(start);
  expect(dayjs(Date.parse(start)).format('YYYY-MM-DD HH:mm')).toBe(`${day} 00:00`);
});

test('days are counted and bounded by the back end’s clock', () => {
  const time = dayjs('2026-01-31 23:30');
  expect(time.startOf('day').format()).toBe('2026-01-31T00:00:00+08:00');
  expect(time.add(1, 'month').format('YYYY-MM-DD HH:mm')).toBe('2026-02-28 23:30');
  expect(time.date(1).hour(2).format('YYYY-MM-DD HH:mm')).toBe('2026-01-01 02:30');
  expect(dayjs('2026-02-01').diff('2026-01-31', 'day')).toBe(1);
  expect(time.isSame('2026-01-31 00:00', 'day')).toBe(true);
  expect(dayjs(time.toDate()).isSame(time)).toBe(true);
  expect(periodBetween('2026-01-31', '2026-01-31')).toEqual({
    start: Date.parse('2026-01-31T00:00:00+08:00'),
    end: Date.parse('2026-01-31T23:59:59+08:00'),
  });
});
