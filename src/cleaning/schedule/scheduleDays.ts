import { dayjs, daysAhead } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { AuntCleanServiceSchedule } from './api';

export type ScheduleItem = NonNullable<AuntCleanServiceSchedule['itemList']>[number];

export interface ScheduleDay {
  text: string;
  /** Texts. */
  startTime: string;
  endTime: string;
  timeDetail: string;
}

const DAYS = 14;
const WEEKDAYS = '日一二三四五六';
const nearDays = ['前天', '昨天', '今天', '明天', '后天'];
const TODAY = 2;

/** Two weeks from a date on. */
export const daysFrom = (today: string): ScheduleDay[] =>
  Array.from({ length: DAYS }, (_, ahead) => {
    const day = dayjs(today).add(ahead, 'day');
    const date = day.format('YYYY-MM-DD');
    const weekday = WEEKDAYS[day.day()];
    return {
      text: `${nearDays[TODAY + ahead] ?? day.format('MM-DD')}(${weekday})`,
      startTime: `${date} 00:00:00`,
      endTime: `${date} 23:59:59`,
      timeDetail: `${day.format('MM月DD日')} 星期${weekday}`,
    };
  });

/** A time with its day, as seen from today. */
export function timeWithDay(time?: number | null): string {
  if (!timeTool.epoch(time)) return '';
  const moment = dayjs(time);
  return `${nearDays[TODAY + daysAhead(time)] ?? moment.format('YYYY-MM-DD')} ${moment.format('HH:mm')}`;
}

/** Width of the name before each worker's time line. */
export const NAME_WIDTH = 58;
const FIRST_HOUR = 6;
const LINE_HOURS = 15;

/** Every second hour of the time line. */
export const rulerHours = [6, 8, 10, 12, 14, 16, 18, 20];

/** What two hours measure in a window of that width. */
export const twoHoursIn = (width: number): number => ((width - NAME_WIDTH) / LINE_HOURS) * 2;

/** Where a visit lies on the time line of its day. It may begin before the line and end after it. */
export function blockOf(
  { startTime, endTime }: ScheduleItem,
  { startTime: day }: ScheduleDay,
  twoHours: number,
) {
  const lineStart = dayjs(day).hour(FIRST_HOUR);
  const along = (time: number) => (dayjs(time).diff(lineStart, 'minute') * twoHours) / 120;
  const [start, end] = [timeTool.epoch(startTime), timeTool.epoch(endTime)];
  // Without its start or end it shows for an hour that the worker is busy.
  const hour = twoHours / 2;
  if (!start) return { left: along(end) - hour, width: hour };
  return { left: along(start), width: end ? along(end) - along(start) : hour };
}
