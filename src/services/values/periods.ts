import { dayjs, mondayOf } from './dates';

type Time = ReturnType<typeof dayjs>;

/** Epoch milliseconds; an empty text is no bound. */
export interface Period {
  start: number | '';
  end: number | '';
}

export const ALL_TIME: Period = { start: '', end: '' };

const startOf = (day: Time) => day.startOf('day').valueOf();
/** The back end's days end with the beginning of their last second. */
const endOf = (day: Time) => day.endOf('day').startOf('second').valueOf();

export const wholeDays = (first: Time, last = first): Period => ({
  start: startOf(first),
  end: endOf(last),
});

/** The periods that statistics offer. Weeks begin on Monday. */
export function periodsAt(now: Time = dayjs()) {
  const monday = mondayOf(now);
  const first = now.startOf('month');
  return {
    today: wholeDays(now),
    yesterday: wholeDays(now.subtract(1, 'day')),
    thisWeek: { start: startOf(monday), end: now.valueOf() },
    lastWeek: wholeDays(monday.subtract(7, 'day'), monday.subtract(1, 'day')),
    thisMonth: wholeDays(first, now),
    lastMonth: wholeDays(first.subtract(1, 'month'), first.subtract(1, 'day')),
  };
}

/** Of two dates, "YYYY-MM-DD"; an empty one gives no bound. */
export const periodBetween = (start: string, end: string): Period => ({
  start: start ? startOf(dayjs(start)) : '',
  end: end ? endOf(dayjs(end)) : '',
});
