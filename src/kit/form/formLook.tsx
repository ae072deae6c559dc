import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** Colour of the required star, and of an item that a form found empty. */
export const FAILED = viewStyle.colours.required;

/** Room at both sides of every item, so that their labels and values stand in line. */
export const INSET = viewStyle.space.edge;

/**
 * Width of each of `count` boxes that share `room`. A hair less than its part:
 * room is measured in whole points, and must not push the last box to the next row.
 */
export const partOf = (room: number, count: number): number => (room - 0.5) / count;

const TEXT = 16;
const SMALLEST = 10;
/** Between a label and its box. */
const BOX_GAP = 12;

/** Width of a text in letters of Chinese, of which others take about half. */
export const lettersOf = (text: string | number | null): number =>
  [...String(text ?? '')].reduce((sum, letter) => sum + (letter > '\u2e7f' ? 1 : 0.55), 0);

/** Size at which a hint fits whole beside its label in a window of that width. */
export function hintSize(width: number, label = '', hint = ''): number {
  const room = width - 2 * INSET - BOX_GAP - lettersOf(label) * TEXT;
  const longest = Math.max(...hint.split('\n').map(lettersOf));
  return Math.max(SMALLEST, Math.min(TEXT, Math.floor(room / longest)));
}

/** Whether an item stands in `FormRows`, where all rows are equally high and their labels alike. */
export const InFormRows = createContext(false);

interface FormLabelProps {
  text?: string;
  /** What marks a required item, after the label. */
  mark?: string | false;
  markColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Drawn right after the label. */
  children?: ReactNode;
}

/** The label of an item: one line, shortened in its middle, whose mark always stays. */
export function FormLabel({
  text,
  mark,
  markColor = FAILED,
  style,
  textStyle,
  children,
}: FormLabelProps) {
  const inRows = useContext(InFormRows);
  return (
    <View style={[styles.label, style]}>
      <Text
        numberOfLines={1}
        ellipsizeMode="middle"
        style={[styles.text, inRows && styles.inRows, textStyle]}
      >
        {text}
      </Text>
      {!!mark && (
        <Text style={[styles.mark, { color: markColor }]}>{inRows ? mark.trim() : mark}</Text>
      )}
      {children}
    </View>
  );
}

/** Looks that the items share. */
export const formLook = StyleSheet.create({
  item: {
    paddingHorizontal: INSET,
    paddingVertical: 12,
    backgroundColor: viewStyle.background.white,
  },
  /** Above what an item holds. */
  title: { minHeight: 24, marginBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: viewStyle.height.formRow,
    paddingHorizontal: INSET,
    backgroundColor: viewStyle.background.white,
  },
  /** Width of a row's label, so that short ones keep their values in line. */
  labelRoom: { minWidth: 80, maxWidth: 180, marginRight: 15 },
  // As in `RowArrow`: its tip ends the line.
  arrow: { marginRight: -5, fontSize: 20, color: viewStyle.grey.hint },
});

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: 16, color: viewStyle.font.color.c333 },
  inRows: { color: viewStyle.font.color.c666 },
  mark: { fontSize: 16 },
});
