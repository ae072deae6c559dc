import { StyleSheet, useWindowDimensions } from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/isSame';
import type { SentText } from '../../../services/request/sent';
import { SelectBoxFormLine } from '../items/SelectBoxFormLine';
import { asRecord, type RowOption } from './rowOption';

interface Chips<Value> {
  /** Left of the chips; without it they take the whole width. */
  label?: string;
  required?: boolean;
  options?: readonly RowOption<Value>[] | null;
  /** Chips in a row: 4, or 3 large ones. */
  columns?: number;
  /** Marks a chosen chip with a tick in its corner. */
  hasTick?: boolean;
  toRight?: boolean;
  /** Larger texts, for a few wide chips. */
  isLarge?: boolean;
  /** Under the label, where long texts have the whole width. */
  isBelow?: boolean;
  /** Folds the chips to this many. */
  folded?: number;
  /** Adds a chip for choices of the user's own. */
  onAdd?: () => void;
}

type ChipsRowProps<Value> = Chips<Value> &
  (
    | { isMultiple?: false; value?: Value | null; onChange: (value: Value) => void }
    | { isMultiple: true; value?: readonly Value[] | null; onChange: (values: Value[]) => void }
  );

const styles = StyleSheet.create({
  large: { fontSize: 14, lineHeight: 18 },
  // Clear of four large characters on a narrow phone.
  smallTick: { width: 16, height: 16 },
  below: { flexDirection: 'column' },
});
const fold = { openText: '展开更多选项', closeText: '收起' };

/** A row of a few choices that all show, of which one or several are taken. */
export function ChipsRow<Value extends SentText | undefined>(props: ChipsRowProps<Value>) {
  const { label, required, options, isLarge, isBelow, folded, onAdd } = props;
  const { width } = useWindowDimensions();
  const chosen = (props.isMultiple ? (props.value ?? []) : [props.value]) as Value[];
  const choices = (options ?? []).map((option) => {
    const { text, value } = asRecord(option);
    return { text, value, checked: chosen.some((each) => isSame(each, value)) };
  });
  function press({ value, checked }: (typeof choices)[number]) {
    if (!props.isMultiple) props.onChange(value);
    else if (checked) props.onChange(chosen.filter((each) => !isSame(each, value)));
    else props.onChange([...chosen, value]);
  }
  return (
    <SelectBoxFormLine
      labText={label}
      require={required}
      dataSource={choices}
      lineLimitSize={props.columns ?? (isLarge ? 3 : undefined)}
      needCheckIcon={props.hasTick}
      alignRight={props.toRight}
      needExpansionBtn={folded !== undefined && (!!onAdd || choices.length > folded)}
      expansionLimitSize={folded}
      expansionConfig={fold}
      expansionToRight
      needAddBtn={!!onAdd}
      addCallback={onAdd}
      itemStyle={isLarge && styles.large}
      checkIconStyle={isLarge && styles.smallTick}
      viewStyle={isBelow && styles.below}
      outWidth={isBelow ? width - 2 * viewStyle.space.edge : undefined}
      onSelect={press}
    />
  );
}
