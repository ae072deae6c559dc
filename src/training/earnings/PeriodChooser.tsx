import { useState } from 'react';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { openPeriod } from '../../kit/pickers/openDate';
import { CUSTOM, customPeriod, periodNames, periodOf } from './periods';

export interface Period {
  name: string;
  minAddTime: number;
  maxAddTime: number;
}

interface PeriodChooserProps {
  isOpen: boolean;
  chosen?: Period;
  onChoose: (period: Period) => void;
  onClose: () => void;
}

const choices = periodNames.map((text) => ({ text, value: text === CUSTOM ? '-1' : text }));

/** A week, a month, or two days that the user picks. */
export function PeriodChooser({ isOpen, chosen, onChoose, onClose }: PeriodChooserProps) {
  const [days, setDays] = useState({ start: '', end: '' });

  const pickDays = () =>
    openPeriod(days, (start, end) => {
      setDays({ start, end });
      onChoose({ name: CUSTOM, ...customPeriod(start, end) });
    });

  return (
    <SelectBoxGrid
      visible={isOpen}
      title="选择时间段"
      dataSource={choices}
      value={choices.filter(({ text }) => text === chosen?.name)}
      onCancel={onClose}
      onSelect={([choice]) => {
        if (!choice) return;
        if (choice.text === CUSTOM) pickDays();
        else onChoose({ name: choice.text, ...periodOf(choice.text) });
      }}
    />
  );
}
