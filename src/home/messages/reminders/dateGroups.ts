import { sectionsBy } from '../../../kit/list/sectionsBy';
import { dayjs } from '../../../services/values/dates';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { TaskRemind } from './records';

const DATE = 'YYYY年MM月DD日';

function headingOf(date: string, today: string): string {
  const on = (daysAhead: number) => dayjs(today).add(daysAhead, 'day').format(DATE);
  if (date === on(0)) return '今日提醒:';
  if (date === on(1)) return '明日提醒:';
  if (date === on(-1)) return '昨日提醒';
  return date;
}

/** The reminders by due date; the dates stand in the order in which the list first names them. */
export const dateGroups = (today: string) => (reminders: readonly TaskRemind[]) =>
  sectionsBy(reminders, ({ appointTime }) => headingOf(timeTool.format(appointTime, DATE), today));
