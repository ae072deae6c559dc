/*
 * Lets the user choose a period and hands it on as a Period with its bounds, or as undefined for
 * all times. A named period is worked out as soon as it is selected. The entry for days of one's
 * own opens a date picker first, and onChoose waits until that reports both days.
 */
import { useState } from 'react';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { openPeriod } from '../../kit/pickers/openDate';
import { CUSTOM, customPeriod, periodNames, periodOf, type Period } from './periods';

interface PeriodChooserProps {
  isOpen: boolean;
  chosen?: Period;
  /** Gets nothing for all times. */
  onChoose: (period?: Period) => void;
  onClose: () => void;
}

const ALWAYS = '全部时间';
/**
 * The marked choice and the handler below both go by text, so the '-1' plays no part in either.
 */
const choices = [ALWAYS, ...periodNames].map((text) => ({
  text,
  value: text === CUSTOM ? '-1' : text,
}));

/** A week, a month, or two days that the user picks. */
export function PeriodChooser({ isOpen, chosen, onChoose, onClose }: PeriodChooserProps) {
  // Remembers the days picked last, so that the picker is given them when it opens again.
  const [days, setDays] = useState({ start: '', end: '' });

  // A period of picked days is named after them, such as '2026-05-20至2026-05-20'. That is not in
  // periodNames, so it is mapped to CUSTOM to mark the right entry.
  const nameOf = (period: Period) => (periodNames.includes(period.name) ? period.name : CUSTOM);
  const name = chosen ? nameOf(chosen) : ALWAYS;

  const pickDays = () =>
    openPeriod(days, (start, end) => {
      setDays({ start, end });
      onChoose(customPeriod(start, end));
    });

  return (
    <SelectBoxGrid
      visible={isOpen}
      title="选择时间段"
      dataSource={choices}
      value={choices.filter(({ text }) => text === name)}
      onCancel={onClose}
      onSelect={([choice]) => {
        // An empty selection leaves the present period as it is.
        if (!choice) return;
        if (choice.text === CUSTOM) pickDays();
        else onChoose(choice.text === ALWAYS ? undefined : periodOf(choice.text));
      }}
    />
  );
}
