import { showOverlay } from '../../look/layer/overlay';
import { dayjs, lastDay } from '../../services/values/dates';
import { ChoosePickerType } from '../../services/enums';
import { hostDraws } from '../hostDraws';
import { component } from './component';
import { isInOrder } from './isInOrder';
import { TimeRangePanel, useRangeWheels, type TimeRangeProps } from './TimeRangePanel';
import type { DateMode } from './wheel/dateColumns';

const FIRST = '1990-01-01';

const formats: Record<DateMode, string> = {
  date: 'YYYY-MM-DD',
  datetime: 'YYYY-MM-DD HH:mm',
  time: 'HH:mm',
};

export interface DatesWanted {
  /** Of the picker. */
  title?: string;
  mode?: DateMode;
  /** Of the value; by default that of the mode, such as "YYYY-MM-DD". */
  format?: string;
  min?: string | null;
  max?: string | null;
}

/** The host wants its bounds to the second. */
const withSeconds = (date: string) => (date.length === 16 ? `${date}:00` : date);

const configOf = ({
  title = '',
  mode = 'date',
  format = formats[mode],
  min,
  max,
}: DatesWanted) => ({
  mode,
  minDate: withSeconds(min ?? FIRST),
  maxDate: withSeconds(max ?? lastDay()),
  format,
  title,
});

/** A day that is held stays within reach, also where none so early or late is offered anew. */
function boundsWith(day: string, { minDate, maxDate }: ReturnType<typeof configOf>) {
  if (!/^\d{4}-\d\d-\d\d$/.test(day)) return undefined;
  return { minDate: day < minDate ? day : minDate, maxDate: day > maxDate ? day : maxDate };
}

/** Has the user choose a date or a time, on the host's wheels or the module's own. */
export function openDate(
  { value, ...wanted }: DatesWanted & { value?: string | null },
  onChoose: (date: string) => void,
): void {
  const day = value ?? '';
  const config = configOf(wanted);
  component.showChoosePicker(
    ChoosePickerType.DATE,
    { ...config, ...boundsWith(day, config), value: day },
    [],
    // A host may answer without a choice.
    (date?: string) => date && onChoose(date),
  );
}

interface PeriodWanted extends DatesWanted {
  start?: string | null;
  end?: string | null;
  /** Told when the end comes before the start. */
  refusal?: string;
}

const OwnPanel = (props: TimeRangeProps) => (
  <TimeRangePanel {...props} type="YMD" wheels={useRangeWheels()} />
);

/** The same for a first and a last day. */
export function openPeriod(
  { start, end, refusal, ...wanted }: PeriodWanted,
  onChoose: (start: string, end: string) => void,
): void {
  const config = configOf(wanted);
  if (hostDraws()) {
    component.showChoosePicker(
      ChoosePickerType.DATE,
      {
        ...config,
        value: start ?? '',
        doubleTime: true,
        doubleTimeConfig: { ...config, value: end ?? '' },
      },
      [],
      (answer?: { startTime: string; endTime: string }) =>
        answer &&
        isInOrder(answer.startTime, answer.endTime, refusal) &&
        onChoose(answer.startTime, answer.endTime),
    );
    return;
  }
  const close = () => panel.remove();
  const panel = showOverlay(
    <OwnPanel
      timeRange={{ startValue: start, endValue: end }}
      refusal={refusal}
      onSelect={(chosen) =>
        onChoose(dayjs(chosen.start).format(config.format), dayjs(chosen.end).format(config.format))
      }
      onClose={close}
    />,
    close,
  );
}
