/*
 * Stores in `filters` either a usual period or dates of the user's own, whose bounds are turned
 * into text.
 */
import { useState } from 'react';
import { PeriodRow } from '../../../kit/form/PeriodRow';
import { StatisticsDateOptions } from './StatisticsDateOptions';
import type { Filters } from './useFilters';

export function PeriodFilter({ filters }: { filters: Filters }) {
  // Built once, so these bounds can grow old; `boundsOf` finds fresh ones by `value`.
  const [options] = useState(() => StatisticsDateOptions());
  return (
    <PeriodRow
      options={options}
      chosen={filters.chosen.period}
      onChoose={(period) => filters.choose({ period })}
      onDates={({ start, end, ...dates }) =>
        filters.choose({ period: { ...dates, start: String(start), end: String(end) } })
      }
    />
  );
}
