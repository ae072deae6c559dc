import { dayjs } from '../../services/dates';

const DAY = 86_400_000;
const days = (from: number, to: number) => Math.floor((to - from) / DAY);

/** The twelve months from the first of the current one on. */
const windowFrom = (now: number) => {
  const first = dayjs(now).startOf('month');
  return { first, start: first.valueOf(), end: first.add(1, 'year').valueOf() };
};

export interface Booking {
  startTime: number;
  endTime: number;
}

/** Where the bookings stand in the coming year, as parts of a strip's width. */
export function bookedParts(bookings: readonly Booking[], now = Date.now()) {
  const { start, end } = windowFrom(now);
  return bookings
    .map(({ startTime, endTime }) => {
      const from = Math.max(startTime, start);
      const to = Math.min(endTime, end);
      return { left: days(start, from) / 365, width: days(from, to) / 365 };
    })
    .filter(({ width }) => width > 0);
}

/** Every second month of the year, first and last included. */
export const monthLabels = (now = Date.now()): string[] =>
  [0, 2, 4, 6, 8, 10, 12].map((ahead) => windowFrom(now).first.add(ahead, 'month').format('MM月'));

/** The months between which a booking lies; one when their numbers are equal. */
export function monthSpan({ startTime, endTime }: Booking): string[] {
  return [...new Set([startTime, endTime].map((time) => dayjs(time).format('MM月')))];
}
