import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Booking } from '../api';

const DAY = 86_400_000;
const days = (from: number, to: number) => Math.floor((to - from) / DAY);

/** The twelve months from the first of the current one on. */
const windowFrom = (now: number) => {
  const first = dayjs(now).startOf('month');
  return { first, start: first.valueOf(), end: first.add(1, 'year').valueOf() };
};

type Span = Pick<Booking, 'startTime' | 'endTime'>;

/** Where the bookings stand in the coming year, as parts of a strip's width. */
export function bookedParts(bookings: readonly Span[], now = Date.now()) {
  const { start, end } = windowFrom(now);
  return bookings
    .map(({ startTime, endTime }) => {
      const from = Math.max(timeTool.epoch(startTime), start);
      const to = Math.min(timeTool.epoch(endTime), end);
      // One that ends on the day on which it begins takes that day.
      const width = from < end && to >= from ? Math.max(days(from, to), 1) : 0;
      return { left: days(start, from) / 365, width: width / 365 };
    })
    .filter(({ width }) => width > 0);
}

/** Every second month of the year, first and last included. */
export const monthLabels = (now = Date.now()): string[] =>
  [0, 2, 4, 6, 8, 10, 12].map((ahead) => windowFrom(now).first.add(ahead, 'month').format('MM月'));

/** The months between which a booking lies; one when both have the same name, or only one time is known. */
export function monthSpan({ startTime, endTime }: Span): string[] {
  const months = [startTime, endTime].map((time) => timeTool.format(time, 'MM月'));
  return [...new Set(months.filter(Boolean))];
}
