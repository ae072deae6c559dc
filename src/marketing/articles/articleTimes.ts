import { dayjs } from '../../services/dates';
import type { ArticleRecord } from './records';

const DAY = 86_400_000;

/** When an article was changed last. */
export const timeOf = ({ updateTime, addTime }: ArticleRecord) => updateTime || addTime;

/** "08:30", "昨天 08:30", "前天 08:30", "05-20 08:30", "2024-12-31 08:30" */
export function calendarTime(time?: number | null): string {
  if (!time) return '';
  const moment = dayjs(time);
  const today = dayjs().startOf('day').valueOf();
  if (time > today) return moment.format('HH:mm');
  if (time > today - DAY) return `昨天 ${moment.format('HH:mm')}`;
  if (time > today - 2 * DAY) return `前天 ${moment.format('HH:mm')}`;
  const isThisYear = time > dayjs().startOf('year').valueOf();
  return moment.format(isThisYear ? 'MM-DD HH:mm' : 'YYYY-MM-DD HH:mm');
}
