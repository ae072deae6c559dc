import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { device } from '../../../look/device';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { DrawnInTurn } from '../../DrawnInTurn';
import { useLatest } from '../../useLatest';
import { FoldToggle } from '../FoldToggle';
import { FormLabel, formLook } from '../formLook';
import { CHIP_HEIGHT, ChoiceChip } from '../items/ChoiceChip';
import { asRecord, isSameChoice, retiredOf, type RowOption } from './rowOption';

interface Chips<Value> {
  /** Left of the chips; without it they take the whole width. */
  label?: string;
  required?: boolean;
  options?: readonly RowOption<Value>[] | null;
  /** Stands in place of the chips when there are none: names the page where they are made. */
  emptyText?: string | false;
  /** One of several rows over one choice: what this one does not offer stands in another. */
  isPart?: boolean;
  /** Chips in a row: 4, or 3 large ones. */
  columns?: number;
  /** Marks a chosen chip with a tick in its corner. */
  hasTick?: boolean;
  toRight?: boolean;
  /** Larger texts, for a few wide chips. */
  isLarge?: boolean;
  /** Under the label, where the chips have the whole width. */
  isBelow?: boolean;
  /** The same under a title, with a note of what the chips are about. */
  isSection?: boolean;
  note?: string;
  /** In a box that has its own edge. */
  isInset?: boolean;
  /** Folds the chips to this many. */
  folded?: number;
  /** A last chip: for a choice of the user's own, or to load the others again. */
  extra?: { text: string; onPress: () => void } | false;
}

type ChipsRowProps<Value> = Chips<Value> &
  (
    | { isMultiple?: false; value?: Value | null; onChange: (value: Value) => void }
    | { isMultiple: true; value?: readonly Value[] | null; onChange: (values: Value[]) => void }
  );

interface ChipProps {
  text: string;
  place: number;
  columns: number;
  isChosen: boolean;
  hasTick: boolean;
  isLarge: boolean;
  onPress: (place: number) => void;
}

/** Drawn again only when it changes itself: a company may have hundreds of labels and employees. */
const Chip = memo(({ text, place, columns, isChosen, hasTick, isLarge, onPress }: ChipProps) => (
  <View style={cellOf(columns, text)}>
    <ChoiceChip
      text={text}
      fontSize={fontSizeOf(isLarge)}
      hasTick={hasTick}
      tickStyle={(isLarge || device.isNarrow) && styles.tick}
      textStyle={isChosen && !hasTick && styles.chosen}
      // Four characters fit into a fifth of a narrow phone.
      style={[columns > 4 && styles.tight, isLong(text, columns) && styles.long]}
      isChosen={isChosen}
      onPress={() => onPress(place)}
    />
  </View>
));

const fontSizeOf = (isLarge: boolean) => (isLarge ? 14 : 12);

/** Characters that the chips of one row hold together, in two lines each. */
const ROOM = device.isNarrow ? 32 : 40;

/** Would be cut in its part of the row, and takes the width that it needs. */
const isLong = (text: string, columns: number) => text.length * columns > ROOM;

function cellOf(columns: number, text: string) {
  // A hair less than its part, or a rounded width pushes the last one down.
  const part = `${Math.floor(10000 / columns) / 100}%` as const;
  return [styles.cell, isLong(text, columns) ? { minWidth: part } : { width: part }];
}

/** A row of choices that all show, of which one or several are taken. */
export function ChipsRow<Value>(props: ChipsRowProps<Value>) {
  const { label, hasTick = true, isLarge = false, isSection, note, folded, extra } = props;
  const { columns = isLarge ? 3 : 4, isBelow = isSection } = props;
  const [isOpen, setOpen] = useState(false);
  // One without a name offers nothing.
  const offered = (props.options ?? []).map(asRecord).filter(({ text }) => text);
  const chosen = (props.isMultiple ? (props.value ?? []) : [props.value]) as Value[];
  const options = [...(props.isPart ? [] : retiredOf(chosen, props.options)), ...offered];
  const isChosen = (value: Value) => chosen.some((each) => isSameChoice(each, value));
  const press = useLatest((place: number) => {
    const { value } = options[place]!;
    if (!props.isMultiple) props.onChange(value);
    else if (isChosen(value)) props.onChange(chosen.filter((each) => !isSameChoice(each, value)));
    else props.onChange([...chosen, value]);
  });

  /** Beside a line of chips it waits behind the fold. */
  const foldsExtra = !!extra && offered.length >= columns;
  const hasFold = folded !== undefined && (foldsExtra || options.length > folded);
  const isFolded = hasFold && !isOpen;
  const shown = isFolded ? options.slice(0, folded) : options;
  // What follows keeps its place while the last chips are drawn.
  const minHeight = Math.ceil(shown.length / columns) * CELL;
  return (
    <View style={[formLook.item, !isBelow && styles.line, props.isInset && styles.inset]}>
      {!!label && (
        <FormLabel
          text={label}
          textStyle={isSection ? viewStyle.text.title : !isBelow && styles.labelText}
          mark={props.required && '*'}
          style={isBelow ? formLook.title : styles.label}
        />
      )}
      {!!note && <Text style={styles.note}>{note}</Text>}
      <View style={!isBelow && styles.fill}>
        <View style={[styles.chips, props.toRight && styles.toRight, { minHeight }]}>
          {!options.length && !!props.emptyText && (
            <Text style={styles.empty}>{props.emptyText}</Text>
          )}
          <DrawnInTurn>
            {shown.map(({ text, value }, place) => (
              <Chip
                key={place}
                text={text}
                place={place}
                columns={columns}
                isChosen={isChosen(value)}
                hasTick={hasTick}
                isLarge={isLarge}
                onPress={press}
              />
            ))}
          </DrawnInTurn>
          {!!extra && !(isFolded && foldsExtra) && (
            <View style={cellOf(columns, extra.text)}>
              <ChoiceChip
                text={extra.text}
                fontSize={fontSizeOf(isLarge)}
                textStyle={styles.extra}
                onPress={extra.onPress}
              />
            </View>
          )}
        </View>
        {hasFold && (
          <FoldToggle
            isOpen={isOpen}
            openText={label ? '展开更多选项' : '展开'}
            textColor={c999}
            arrowColor={cccc}
            arrowSize={15}
            style={[styles.fold, !!label && styles.foldRight]}
            onPress={() => setOpen(!isOpen)}
          />
        )}
      </View>
    </View>
  );
}

const { c333, c666, c999, cccc } = viewStyle.font.color;
const GAP = 10;
const CELL = CHIP_HEIGHT + GAP;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  inset: { paddingHorizontal: 0 },
  label: { height: 36, marginRight: viewStyle.space.edge },
  labelText: { color: c666 },
  note: { ...viewStyle.text.body, marginBottom: 8, color: c666 },
  empty: { ...viewStyle.text.body, margin: GAP / 2, paddingVertical: 8 },
  fill: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  toRight: { justifyContent: 'flex-end' },
  cell: { maxWidth: '100%', padding: GAP / 2 },
  long: { width: 'auto', paddingHorizontal: GAP },
  // Clear of the text on a narrow phone.
  tick: { width: 16, height: 16 },
  tight: { paddingHorizontal: 0 },
  chosen: { fontWeight: 'bold' },
  extra: { color: c333 },
  fold: { marginTop: GAP },
  foldRight: { alignSelf: 'flex-end' },
});
