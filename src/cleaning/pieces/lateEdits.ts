import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';

const LAST_DAY = 10;

/** Whether past business may still be changed: until the end of the 10th of the month that follows. */
export function mayStillEdit(time?: number | string | null): boolean {
  const done = timeTool.epoch(time);
  if (!done) return false;
  const deadline = dayjs(done).add(1, 'month').date(LAST_DAY).endOf('day');
  return Date.now() < deadline.startOf('second').valueOf();
}
