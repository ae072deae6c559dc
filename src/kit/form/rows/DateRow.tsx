import { useWindowDimensions, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { openDate, openPeriod, type DatesWanted } from '../../pickers/openDate';
import { useLatest } from '../../useLatest';
import { ChooseRow } from './ChooseRow';

export interface DateRowProps extends Omit<DatesWanted, 'title'> {
  label: string;
  required?: boolean;
  /** As `format` has it, or the start of a period. */
  value?: string | null;
  /** Gets the end of a period as well. */
  onChange?: (value: string, end: string) => void;
  /** Asks for a start and an end, which comes no earlier. */
  isPeriod?: boolean;
  end?: string | null;
  /** Also the picker's title. */
  placeholder?: string;
  looks?: {
    row?: StyleProp<ViewStyle>;
    label?: StyleProp<TextStyle>;
    value?: StyleProp<TextStyle>;
    arrow?: StyleProp<TextStyle>;
  };
}

const BACKWARDS = '结束时间必须大于开始时间';

/** A row that chooses a date, a time, or a period. */
export function DateRow({
  label,
  required,
  value,
  onChange,
  isPeriod = false,
  end,
  placeholder,
  looks,
  ...wanted
}: DateRowProps) {
  const choose = useLatest((start: string, last?: string) => onChange?.(start, last!));
  function press() {
    const asked = { ...wanted, title: placeholder };
    if (isPeriod) openPeriod({ ...asked, start: value, end, refusal: BACKWARDS }, choose);
    else openDate({ ...asked, value }, choose);
  }

  // Both days in one line on a narrow phone as well.
  const { width } = useWindowDimensions();
  const fontSize = width < 360 ? 14 : 16;
  const isWhole = isPeriod && !!value && !!end;
  return (
    <ChooseRow
      label={label}
      required={required}
      value={isWhole ? `${value} 至 ${end}` : value}
      placeholder={placeholder}
      numberOfLines={2}
      onPress={onChange && press}
      looks={{ ...looks, value: [isWhole && { fontSize }, looks?.value] }}
    />
  );
}
