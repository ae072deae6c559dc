import { daysAhead } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ArticleRecord } from './records';

/** When an article was changed last. */
export const timeOf = ({ updateTime, addTime }: ArticleRecord) => updateTime || addTime;

/** "08:30", "昨天 08:30", "前天 08:30", "05-20 08:30", "2024-12-31 08:30" */
export function calendarTime(time?: number | null): string {
  if (!time) return '';
  const day = ['', '昨天 ', '前天 '][Math.max(0, -daysAhead(time))];
  return day === undefined
    ? timeTool.shortTime(time, 'MM-DD HH:mm')
    : day + timeTool.format(time, 'HH:mm');
}
