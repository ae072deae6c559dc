import type { ScheduleSpan } from './records';

/** The twelve months that a board shows begin with this one. */
export interface BoardMonth {
  year: number;
  /** 1 to 12. */
  month: number;
}

const DAY = 86_400_000;
const days = (from: number, to: number) => Math.trunc((to - from) / DAY);
const isLeap = (year: number) => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

/** A day without a year is the first such day from the board's beginning on. */
function timeOf(day: string | null | undefined, { year, month }: BoardMonth): number {
  const [monthOfYear = NaN, date = NaN] = String(day ?? '')
    .split('-')
    .map(Number);
  return Date.UTC(monthOfYear < month ? year + 1 : year, monthOfYear - 1, date);
}

/** Where a booking stands in the twelve months, as parts of their width. */
export function barOf({ startTime, endTime }: ScheduleSpan, board: BoardMonth) {
  const origin = Date.UTC(board.year, board.month - 1, 1);
  const yearLength = isLeap(board.year) ? 366 : 365;
  const end = timeOf(endTime, board);
  const dated = timeOf(startTime, board);
  // One that seems to end before it starts has begun before the board does.
  const start = dated > end ? origin : dated;
  return {
    left: days(origin, start) / yearLength,
    width: (startTime === endTime ? 1 : days(start, end)) / yearLength,
  };
}

/** The numbers of the twelve months. */
export const monthsFrom = (month: number): number[] =>
  Array.from({ length: 12 }, (_, ahead) => ((month - 1 + ahead) % 12) + 1);
