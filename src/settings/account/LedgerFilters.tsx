import { FormRows } from '../../kit/form/FormPage';
import { ChipsRow, ChooseRow } from '../../kit/form/rows';
import { PeriodRow } from '../../kit/form/PeriodRow';
import {
  anyEntry,
  DatePreset,
  directions,
  EXPENSE,
  INCOME,
  type LedgerFilter,
} from './ledgerFilter';

interface LedgerFiltersProps {
  filter: LedgerFilter;
  onChange: (change: Partial<LedgerFilter>) => void;
  /** Where entries have a type and a payee. */
  chooseType?: () => void;
  choosePayee?: () => void;
}

export function LedgerFilters({ filter, onChange, chooseType, choosePayee }: LedgerFiltersProps) {
  const { period, direction, itemName, payee } = filter;
  return (
    <FormRows>
      <PeriodRow
        options={DatePreset()}
        chosen={period}
        onChoose={({ value }) => {
          // Anew: the list may have been drawn yesterday.
          const chosen = DatePreset().find((preset) => preset.value === value)!;
          if (chosen.start || period.start) onChange({ period: chosen });
        }}
        onDates={(dates) => onChange({ period: dates })}
      />
      <ChipsRow
        label="收支"
        options={directions}
        value={direction}
        onChange={(chosen) => chosen !== direction && onChange({ direction: chosen, ...anyEntry })}
      />
      {chooseType && (direction === INCOME || direction === EXPENSE) && (
        <ChooseRow label="类型" value={itemName} onPress={chooseType} />
      )}
      {choosePayee && direction === INCOME && (
        <ChooseRow label="收款人" value={payee.text} onPress={choosePayee} />
      )}
    </FormRows>
  );
}
