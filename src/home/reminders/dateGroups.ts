/*
 * Sorts reminders into one section per calendar day and titles the days around today in words.
 */
import { dayjs } from '../../services/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { TaskRemind } from './records';

interface DateGroup {
  title: string;
  data: TaskRemind[];
}

const DATE = 'YYYY年MM月DD日';

function headingOf(date: string): string {
  // Compares formatted days, so the time of day plays no part: at 23:50, a reminder for 00:10 is
  // tomorrow's.
  const on = (daysAhead: number) => dayjs().add(daysAhead, 'day').format(DATE);
  if (date === on(0)) return '今日提醒:';
  if (date === on(1)) return '明日提醒:';
  if (date === on(-1)) return '昨日提醒';
  return date;
}

/** The reminders by due date; the dates stand in the order in which the list first names them. */
export function dateGroups(reminders: readonly TaskRemind[]): DateGroup[] {
  const groups = new Map<string, TaskRemind[]>();
  for (const reminder of reminders) {
    const date = timeTool.format(reminder.appointTime, DATE);
    // Found by date, so reminders of one day share a section even when others stand between them.
    const group = groups.get(date);
    if (group) group.push(reminder);
    else groups.set(date, [reminder]);
  }
  return [...groups].map(([date, data]) => ({ title: headingOf(date), data }));
}
