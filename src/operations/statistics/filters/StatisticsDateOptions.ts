import { dayjs } from '../../../services/values/dates';
import type { Bound, ChartFilter } from '../api';
import { ALL_TIME, periodsAt } from '../../../services/values/periods';

/** A period to choose, with its bounds. */
export interface PeriodOption {
  text: string;
  value: string;
  start: Bound;
  end: Bound;
}

/** The periods in the order of their codes, with bounds counted from `now`. */
export function StatisticsDateOptions(now = dayjs()): PeriodOption[] {
  const { thisWeek, lastWeek, thisMonth, lastMonth } = periodsAt(now);
  return [
    { text: '全部', value: '全部', ...ALL_TIME },
    { text: '本周', value: '1', ...thisWeek },
    { text: '上周', value: '2', ...lastWeek },
    { text: '本月', value: '3', ...thisMonth },
    { text: '上个月', value: '4', ...lastMonth },
  ];
}

/** The bounds at this moment: a usual period goes on while the screen stays open. */
export function boundsOf(period: PeriodOption): Pick<PeriodOption, 'start' | 'end'> {
  return StatisticsDateOptions().find(({ value }) => value === period.value) ?? period;
}

/** The same for the fields by which workers and leads are narrowed. */
export function addedIn(period: PeriodOption) {
  const { start, end } = boundsOf(period);
  return { minAddTime: start, maxAddTime: end };
}

/** What a chart is narrowed by, with the bounds of its period, which it holds by its code. */
export const withBounds = <Filter extends ChartFilter>(filter: Filter): Filter =>
  filter.addTimeRange === undefined
    ? filter
    : { ...filter, ...addedIn(StatisticsDateOptions()[filter.addTimeRange]!) };
