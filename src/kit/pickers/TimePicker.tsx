import { useContext, useState } from 'react';
import {
  Modal,
  Platform,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { dayjs } from '../../services/dates';
import { ChoosePickerType } from '../../services/enums';
import { hostOperation } from '../../services/hostCall';
import { component } from './component';
import { useFormItem, type FormItemProps } from '../form/formItem';
import { FAILED, InFormRows } from '../form/formLook';
import { viewStyle } from '../../look/viewStyle';
import { PickerRow } from './PickerRow';
import { SelectTimeRange } from './SelectTimeRange';
import type { DateMode } from './wheel/dateColumns';
import { DatePanel } from './wheel/DatePanel';

export interface TimePickerProps extends FormItemProps {
  mode?: DateMode;
  /** Format of the returned text; by default that of the mode. */
  format?: string;
  minDate?: string | null;
  maxDate?: string | null;
  value?: string | null;
  /** The shown end in range mode. */
  endTime?: string | null;
  /** Range mode: asks for a start and an end. */
  isStartAndEndMode?: boolean;
  onSelect: (start: string, end: string) => void;
  /** Shown without a value; also the picker's title. */
  placeholder?: string;
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  rightIconStyle?: StyleProp<TextStyle>;
}

const BOUNDS = { minDate: '1990-01-01', maxDate: '2030-12-31' };

const formats: Record<DateMode, string> = {
  date: 'YYYY-MM-DD',
  datetime: 'YYYY-MM-DD HH:mm',
  time: 'HH:mm',
};

/** The host wants its bounds to the second. */
const withSeconds = (date: string) => (date.length === 16 ? `${date}:00` : date);

/** A form row that chooses a date, a time, or a range of them. */
export function TimePicker(props: TimePickerProps) {
  const { mode = 'date', value, endTime, isStartAndEndMode = false, placeholder } = props;
  const { format = formats[mode] } = props;
  const minDate = props.minDate ?? BOUNDS.minDate;
  const maxDate = props.maxDate ?? BOUNDS.maxDate;
  const { onSelect, getFormRef } = props;
  const [isMissing, setMissing] = useFormItem(getFormRef, value ?? '');
  const [open, setOpen] = useState<'date' | 'range'>();
  const inRows = useContext(InFormRows);

  const close = () => setOpen(undefined);
  const choose = (start: string, end?: string) => {
    setMissing(false);
    onSelect(start, end!);
  };
  const askHost = () => {
    const config = {
      mode,
      minDate: withSeconds(minDate),
      maxDate: withSeconds(maxDate),
      format,
      title: placeholder ?? '',
    };
    const range = isStartAndEndMode && {
      doubleTime: true,
      doubleTimeConfig: { ...config, value: endTime ?? '' },
    };
    component.showChoosePicker(
      ChoosePickerType.DATE,
      { ...config, value: value ?? '', ...range },
      [],
      (answer) => (isStartAndEndMode ? choose(answer.startTime, answer.endTime) : choose(answer)),
    );
  };
  const press = () => {
    const isHostAsked = Platform.OS === 'android' && hostOperation('extra', 'showChoosePicker');
    if (isHostAsked) askHost();
    else setOpen(isStartAndEndMode ? 'range' : 'date');
  };

  const isRange = isStartAndEndMode && !!value && !!endTime;
  const shown = isRange ? `${value} 至 ${endTime}` : value;
  const { c333, cccc } = viewStyle.font.color;
  const color = isMissing ? FAILED : shown ? c333 : cccc;
  return (
    <>
      <PickerRow
        labelText={props.labelText}
        labelTextStyle={props.labelTextStyle}
        mark={props.require && ' *'}
        text={shown || placeholder || '请选择'}
        lines={2}
        textStyle={[{ color }, isRange && styles.range, props.valueStyle]}
        iconStyle={props.rightIconStyle}
        editable={props.editable}
        disabled={props.disabled}
        style={[!inRows && { height: 58 }, props.style]}
        onPress={press}
      />
      <Modal transparent visible={open === 'date'} onRequestClose={close}>
        <DatePanel
          mode={mode}
          title={placeholder}
          value={value}
          minDate={minDate}
          maxDate={maxDate}
          onConfirm={(date) => choose(dayjs(date).format(format))}
          onClose={close}
        />
      </Modal>
      {isStartAndEndMode && (
        <SelectTimeRange
          visiable={open === 'range'}
          type="YMD"
          timeRange={{ startValue: value, endValue: endTime }}
          onSelect={({ start, end }) =>
            choose(dayjs(start).format(format), dayjs(end).format(format))
          }
          onClose={close}
        />
      )}
    </>
  );
}

// Both days in one line on a narrow phone as well.
const styles = StyleSheet.create({ range: { fontSize: viewStyle.device.width < 360 ? 14 : 16 } });
