import type { ManipulateType } from 'dayjs';
import { dayjs, daysAhead } from '../values/dates';
import { isEmpty } from '../values/checks';

type Time = number | string | Date | null | undefined;
type Dayjs = ReturnType<typeof dayjs>;

const FULL = 'YYYY-MM-DD HH:mm:ss';
const DAY = 86_400_000;

/** "0", and "0000-00-00" as databases write it. */
const NO_TIME = /^0+\b/;

/** A text that is no time tells none either. */
const isMissing = (time: Time): boolean =>
  isEmpty(time) || NO_TIME.test(String(time)) || !dayjs(time).isValid();

const format = (time: Time, pattern?: string): string =>
  isMissing(time) ? '' : dayjs(time).format(pattern);

/** A pattern that begins with the month, and with the year where that is another one. */
const withYear = (time: Time, pattern: string): string =>
  dayjs(time).isSame(dayjs(), 'year') ? pattern : `YYYY-${pattern}`;

function timeAgo(time: number, now: number, pattern: string): string {
  const elapsed = (now - time) / 1000;
  if (elapsed < 600) return '刚刚';
  if (elapsed < 3600) return `${Math.floor(elapsed / 60)}分钟前`;
  if (elapsed < 86400) return `${Math.floor(elapsed / 3600)}小时前`;
  if (elapsed < 259200) return `${Math.floor(elapsed / 86400)}天前`;
  return format(time, pattern);
}

function onCalendar(time: Time, pattern: string): string {
  const day = ['今天', '明天', '后天'][daysAhead(time)];
  return day ? `${day} ${format(time, 'HH:mm')}` : format(time, pattern);
}

/** With `nowMs` how long ago; without it "今天", "明天" or "后天" and the hour. */
function friendConvertTime(time: Time, pattern?: string, nowMs?: number): string {
  if (isMissing(time)) return '';
  return nowMs
    ? timeAgo(dayjs(time).valueOf(), nowMs, pattern || FULL)
    : onCalendar(time, pattern || FULL);
}

/** The back end's times as lists and details show them. An absent time gives an empty text. */
export const timeTool = {
  YYYY_MM_DD: (time: Time) => format(time, 'YYYY-MM-DD'),
  YYYY_MM_DD_HH_mm: (time: Time) => format(time, 'YYYY-MM-DD HH:mm'),
  YYYY_MM_DD_HH_mm_ss: (time: Time) => format(time, FULL),
  format,
  friendConvertTime,

  /** The time in milliseconds, to count with; 0 for an absent one. */
  epoch: (time: Time): number => (isMissing(time) ? 0 : dayjs(time).valueOf()),

  /** For lists: the pattern begins with "MM-DD", and a date of another year gains that. */
  shortTime: (time: Time, pattern: string) => format(time, withYear(time, pattern)),
  friendShortTime: (time: Time, pattern: string) =>
    friendConvertTime(time, withYear(time, pattern)),

  /** With "date" whole days of 24 hours, whatever the calendar says. */
  subtract: (date: Dayjs, count: number, unit: ManipulateType | 'date'): Dayjs =>
    unit === 'date' ? dayjs(date.valueOf() - count * DAY) : date.subtract(count, unit),
};
