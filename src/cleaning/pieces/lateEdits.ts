import { dayjs } from '../../services/dates';

const LAST_DAY = 10;

/** Whether past business may still be changed: until the end of the 10th of the month that follows. */
export function mayStillEdit(time?: number | string | null): boolean {
  if (!time) return false;
  const deadline = dayjs(Number(time)).add(1, 'month').date(LAST_DAY).endOf('day');
  return Date.now() < deadline.startOf('second').valueOf();
}
