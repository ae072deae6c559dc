import { dayjs } from '../../../services/dates';
import type { Bound } from '../api';
import { ALL_TIME, periodsAt } from '../../../services/periods';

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
