import { daysAhead } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';

/** When a contract was entered: today's with the hour alone, this year's without the year. */
export function getContractAddTimeText(time?: number | null): string {
  return timeTool.shortTime(time, daysAhead(time) ? 'MM-DD HH:mm' : '今天 HH:mm');
}
