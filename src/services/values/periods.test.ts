import { dayjs } from './dates';
import { periodsAt } from './periods';

const text = ({ start, end }: { start: unknown; end: unknown }) =>
  [start, end].map((time) => dayjs(time as number).format('YYYY-MM-DD HH:mm:ss.SSS')).join(' ');

test('weeks run from Monday to Sunday, and months have their own lengths', () => {
  const sunday = periodsAt(dayjs('2026-03-29 15:30'));
  expect(text(sunday.thisWeek)).toBe('2026-03-23 00:00:00.000 2026-03-29 15:30:00.000');
  expect(text(sunday.lastWeek)).toBe('2026-03-16 00:00:00.000 2026-03-22 23:59:59.000');
  const last = periodsAt(dayjs('2026-03-31 08:00'));
  expect(text(last.thisMonth)).toBe('2026-03-01 00:00:00.000 2026-03-31 23:59:59.000');
  expect(text(last.lastMonth)).toBe('2026-02-01 00:00:00.000 2026-02-28 23:59:59.000');
  expect(text(periodsAt(dayjs('2026-01-05')).lastMonth)).toBe(
    '2025-12-01 00:00:00.000 2025-12-31 23:59:59.000',
  );
});
