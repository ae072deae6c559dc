import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { useFormItem, type FormItemProps } from './formItem';
import { FAILED } from '../../kit/form/formLook';
import { DateRow } from '../../kit/form/rows/DateRow';
import type { DateMode } from '../../kit/pickers/wheel/dateColumns';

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

/** `DateRow` as an item of a `Form`. */
export function TimePicker(props: TimePickerProps) {
  const { value, onSelect, disabled, editable } = props;
  const [isMissing, setMissing] = useFormItem(props.getFormRef, value ?? '');
  const choose = (start: string, end: string) => {
    setMissing(false);
    onSelect(start, end);
  };
  return (
    <DateRow
      label={props.labelText ?? ''}
      required={props.require}
      value={value}
      onChange={disabled || editable === false ? undefined : choose}
      isPeriod={props.isStartAndEndMode}
      end={props.endTime}
      mode={props.mode}
      format={props.format}
      min={props.minDate}
      max={props.maxDate}
      placeholder={props.placeholder}
      looks={{
        row: props.style,
        label: [{ color: viewStyle.background.black_0_6 }, props.labelTextStyle],
        value: [isMissing && { color: FAILED }, props.valueStyle],
        arrow: props.rightIconStyle,
      }}
    />
  );
}
