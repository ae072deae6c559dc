import { useState } from 'react';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { SelectTimeRange } from '../../kit/pickers/SelectTimeRange';
import { useLater } from '../../kit/useLater';
import { dayjs } from '../../services/dates';
import { ChoosePickerType } from '../../services/enums';
import { component, hostDraws } from '../../kit/pickers/component';
import { isInOrder } from '../../kit/pickers/isInOrder';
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

const FORMAT = 'YYYY-MM-DD';
/** In which the sheet has gone: a second one does not open over one that closes. */
const CLOSING = 500;

const choices = periodNames.map((text) => ({ text, value: text === CUSTOM ? '-1' : text }));

/** A week, a month, or two days that the user picks. */
export function PeriodChooser({ isOpen, chosen, onChoose, onClose }: PeriodChooserProps) {
  const [isPicking, setPicking] = useState(false);
  const [days, setDays] = useState({ start: '', end: '' });
  const later = useLater();

  function take(start?: string, end?: string) {
    // Without both days nothing was chosen, and the former period stays.
    if (!start || !end || !isInOrder(start, end)) return;
    setDays({ start: dayjs(start).format(FORMAT), end: dayjs(end).format(FORMAT) });
    onChoose({ name: CUSTOM, ...customPeriod(start, end) });
  }
  function pickDays() {
    if (!hostDraws()) {
      later(() => setPicking(true), CLOSING);
      return;
    }
    const wheels = { mode: 'date', format: FORMAT } as const;
    component.showChoosePicker(
      ChoosePickerType.DATE,
      {
        ...wheels,
        value: days.start,
        doubleTime: true,
        doubleTimeConfig: { ...wheels, value: days.end },
      },
      [],
      (answer?: { startTime?: string; endTime?: string }) =>
        take(answer?.startTime, answer?.endTime),
    );
  }

  return (
    <>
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
      <SelectTimeRange
        visiable={isPicking}
        type="YMD"
        timeRange={{ startValue: days.start, endValue: days.end }}
        onSelect={({ start, end }) => take(start, end)}
        onClose={() => setPicking(false)}
      />
    </>
  );
}
