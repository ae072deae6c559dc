import { dayjs } from '../../services/dates';
import { timeTool } from '../../services/publicTool/timeTool';

/** When a contract was entered: today's with the hour alone, this year's without the year. */
export function getContractAddTimeText(time?: number | null): string {
  const entered = dayjs(time);
  if (time && entered.isSame(dayjs(), 'day')) return timeTool.format(time, '今天 HH:mm');
  const isThisYear = entered.isSame(dayjs(), 'year');
  return timeTool.format(time, isThisYear ? 'MM-DD HH:mm' : 'YYYY-MM-DD HH:mm');
}
