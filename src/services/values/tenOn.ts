import { dayjs } from './dates';

/** Ten o'clock, some days ahead. */
export const tenOn = (daysAhead: number): string =>
  dayjs().startOf('day').add(daysAhead, 'day').hour(10).format('YYYY-MM-DD HH:mm:ss');
