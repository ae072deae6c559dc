import { useState } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { viewStyle } from '../../../look/viewStyle';
import { dayjs, lastDay } from '../../../services/dates';
import { ChoosePickerType } from '../../../services/enums';
import { component, hostDraws } from '../../pickers/component';
import { isInOrder } from '../../pickers/isInOrder';
import { SelectTimeRange } from '../../pickers/SelectTimeRange';
import type { DateMode } from '../../pickers/wheel/dateColumns';
import { DatePanel } from '../../pickers/wheel/DatePanel';
import { ChooseRow } from './ChooseRow';

export interface DateRowProps {
  label: string;
  required?: boolean;
  /** As `format` has it, or the start of a period. */
  value?: string | null;
  /** Gets the end of a period as well. */
  onChange?: (value: string, end: string) => void;
  /** Asks for a start and an end, which comes no earlier. */
  isPeriod?: boolean;
  end?: string | null;
  mode?: DateMode;
  /** Of the value; by default that of the mode, such as "YYYY-MM-DD". */
  format?: string;
  min?: string | null;
  max?: string | null;
  /** Also the picker's title. */
  placeholder?: string;
  looks?: {
    row?: StyleProp<ViewStyle>;
    label?: StyleProp<TextStyle>;
    value?: StyleProp<TextStyle>;
    arrow?: StyleProp<TextStyle>;
  };
}

const FIRST = '1990-01-01';

const BACKWARDS = '结束时间必须大于开始时间';

const formats: Record<DateMode, string> = {
  date: 'YYYY-MM-DD',
  datetime: 'YYYY-MM-DD HH:mm',
  time: 'HH:mm',
};

/** The host wants its bounds to the second. */
const withSeconds = (date: string) => (date.length === 16 ? `${date}:00` : date);

/** A row that chooses a date, a time, or a period. */
export function DateRow({
  label,
  required,
  value,
  onChange,
  isPeriod = false,
  end,
  mode = 'date',
  format = formats[mode],
  min,
  max,
  placeholder,
  looks,
}: DateRowProps) {
  const [open, setOpen] = useState<'date' | 'period'>();
  const bounds = { minDate: min ?? FIRST, maxDate: max ?? lastDay() };
  const close = () => setOpen(undefined);
  const choose = (start: string, last?: string) => onChange?.(start, last!);

  function askHost() {
    const config = {
      mode,
      minDate: withSeconds(bounds.minDate),
      maxDate: withSeconds(bounds.maxDate),
      format,
      title: placeholder ?? '',
    };
    const period = isPeriod && {
      doubleTime: true,
      doubleTimeConfig: { ...config, value: end ?? '' },
    };
    component.showChoosePicker(
      ChoosePickerType.DATE,
      { ...config, value: value ?? '', ...period },
      [],
      (answer) => {
        if (!isPeriod) return choose(answer);
        const { startTime, endTime } = answer;
        if (isInOrder(startTime, endTime, BACKWARDS)) choose(startTime, endTime);
      },
    );
  }
  function press() {
    if (hostDraws()) askHost();
    else setOpen(isPeriod ? 'period' : 'date');
  }

  const isWhole = isPeriod && !!value && !!end;
  return (
    <>
      <ChooseRow
        label={label}
        required={required}
        value={isWhole ? `${value} 至 ${end}` : value}
        placeholder={placeholder}
        numberOfLines={2}
        onPress={onChange && press}
        looks={{ ...looks, value: [isWhole && styles.period, looks?.value] }}
      />
      <Layer visible={open === 'date'} onClose={close}>
        <DatePanel
          {...bounds}
          mode={mode}
          title={placeholder}
          value={value}
          onConfirm={(date) => choose(dayjs(date).format(format))}
          onClose={close}
        />
      </Layer>
      {isPeriod && (
        <SelectTimeRange
          visiable={open === 'period'}
          type="YMD"
          timeRange={{ startValue: value, endValue: end }}
          refusal={BACKWARDS}
          onSelect={(chosen) =>
            choose(dayjs(chosen.start).format(format), dayjs(chosen.end).format(format))
          }
          onClose={close}
        />
      )}
    </>
  );
}

// Both days in one line on a narrow phone as well.
const styles = StyleSheet.create({ period: { fontSize: viewStyle.device.width < 360 ? 14 : 16 } });
