import { dayjs, mondayOf } from '../../services/values/dates';

type Time = ReturnType<typeof dayjs>;
/** A period of orders, by the name that the user reads. */
export interface Period {
  name: string;
  minAddTime: number;
  maxAddTime: number;
}

type Range = [first: Time, last: Time];

const daysOf = (first: Time, last: Time): Range => [first.startOf('day'), last.endOf('day')];

/** Worked out at each question: the screen may stay open over midnight. */
const ranges: Record<string, (now: Time) => Range> = {
  本周: (now) => [mondayOf(now).startOf('day'), now],
  上周: (now) => daysOf(mondayOf(now).subtract(7, 'day'), mondayOf(now).subtract(1, 'day')),
  本月: (now) => daysOf(now.startOf('month'), now),
  上月(now) {
    const month = now.startOf('month').subtract(1, 'month');
    return [month, month.endOf('month')];
  },
};

export const CUSTOM = '其他';
export const periodNames = [...Object.keys(ranges), CUSTOM];

/** Whole seconds are what the back end knows. */
const bounds = ([first, last]: Range) => ({
  minAddTime: first.valueOf(),
  maxAddTime: last.millisecond(0).valueOf(),
});

/** A period chosen by its name. */
export const periodOf = (name: string, now: Time = dayjs()): Period => ({
  name,
  ...bounds(ranges[name]!(now)),
});

/** From the start of the first day to the end of the last one. */
export const customPeriod = (first: string, last: string): Period => ({
  name: `${first}至${last}`,
  ...bounds(daysOf(dayjs(first), dayjs(last))),
});

/** The bounds that a chosen period has by now. */
export function boundsOf(period: Period) {
  const { minAddTime, maxAddTime } = ranges[period.name] ? periodOf(period.name) : period;
  return { minAddTime, maxAddTime };
}
