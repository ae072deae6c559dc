import { useState } from 'react';
import { DateRangeModal } from '../pickers/DateRangeModal';
import { SHEET_GOES, useLater } from '../time/useLater';
import { MessageTips } from '../../services/feedback/MessageTips';
import { periodBetween, type Period } from '../../services/values/periods';
import { ChoiceFilter } from './ChoiceFilter';

/** Leads to two dates of the user's own. */
const OTHER = '5';

interface PeriodChoice {
  text: string;
  value: string;
}

interface PeriodRowProps<Option extends PeriodChoice> {
  options: readonly Option[];
  chosen: Option;
  onChoose: (period: Option) => void;
  /** Gets the period between two dates of the user's own. */
  onDates: (period: PeriodChoice & Period) => void;
}

/** A row that narrows a list or its figures by a usual period, or by two dates. */
export function PeriodRow<Option extends PeriodChoice>({
  options,
  chosen,
  onChoose,
  onDates,
}: PeriodRowProps<Option>) {
  const [isRangeOpen, setRangeOpen] = useState(false);
  const later = useLater();

  function take(start: string, end: string) {
    if (!start || !end) {
      MessageTips.showTips('未选择时间！');
    } else {
      onDates({ text: `${start}至${end}`, value: OTHER, ...periodBetween(start, end) });
    }
  }

  return (
    <>
      <ChoiceFilter<PeriodChoice>
        label="日期"
        options={[...options, { text: '其他', value: OTHER }]}
        chosen={chosen}
        onChoose={({ value }) => {
          const period = options.find((option) => option.value === value);
          if (period) onChoose(period);
          else later(() => setRangeOpen(true), SHEET_GOES);
        }}
      />
      <DateRangeModal visible={isRangeOpen} callback={take} hide={() => setRangeOpen(false)} />
    </>
  );
}
