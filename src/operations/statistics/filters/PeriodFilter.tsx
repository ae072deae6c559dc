import { useState } from 'react';
import { DateRangeModal } from '../../../kit/pickers/DateRangeModal';
import { useLater } from '../../../kit/useLater';
import { MessageTips } from '../../../services/MessageTips';
import { periodBetween } from '../../periods';
import { ChoiceFilter } from './ChoiceFilter';
import { OTHER, StatisticsDateOptions } from './StatisticsDateOptions';
import type { Filters } from './useFilters';

/** Milliseconds: an iPhone shows no second sheet before the first has gone. */
const SHEET_GOES = 300;

export function PeriodFilter({ filters }: { filters: Filters }) {
  const [options] = useState(() => [
    ...StatisticsDateOptions(),
    { text: '其他', value: OTHER, start: '', end: '' },
  ]);
  const [isRangeOpen, setRangeOpen] = useState(false);
  const later = useLater();

  function take(start: string, end: string) {
    if (!start || !end) {
      MessageTips.showTips('未选择时间！');
    } else if (start > end) {
      MessageTips.showTips('结束时间不能早于开始时间');
    } else {
      const period = periodBetween(start, end);
      filters.choose({
        period: {
          text: `${start}至${end}`,
          value: OTHER,
          start: String(period.start),
          end: String(period.end),
        },
      });
    }
  }

  return (
    <>
      <ChoiceFilter
        label="日期"
        options={options}
        chosen={filters.chosen.period}
        onChoose={(period) =>
          period.value === OTHER
            ? later(() => setRangeOpen(true), SHEET_GOES)
            : filters.choose({ period })
        }
      />
      <DateRangeModal visible={isRangeOpen} callback={take} hide={() => setRangeOpen(false)} />
    </>
  );
}
