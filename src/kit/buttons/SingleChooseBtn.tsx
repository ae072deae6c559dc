/*
 * Draws an option as a circle, ticked or empty, with its title beside it. It keeps no state: a tap
 * calls `click`, and the owner decides whether `checked` changes.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

export interface SingleChooseBtnProps {
  title?: SentText;
  checked?: boolean | null;
  /** False only greys the tick: the option can still be tapped. */
  enable?: boolean;
  /**
   * Of the title and the circle alike, so that they grow together; `titleStyle` can still change
   * the title alone.
   */
  fontSize?: number;
  click?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A tick and its title. */
export function SingleChooseBtn({
  title,
  checked,
  enable = true,
  fontSize = 16,
  click,
  style,
  titleStyle,
}: SingleChooseBtnProps) {
  // The theme colour needs both flags. A ticked option with `enable` false keeps its ticked glyph,
  // in grey.
  const color = checked && enable ? viewStyle.font.color.main : viewStyle.font.color.cccc;
  // The style may be a nested list or missing, so it is flattened before its height is read. Only
  // these two keys count: a row made high by padding still gets the wider touch area.
  const { height, minHeight } = StyleSheet.flatten(style) ?? {};
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: !!checked }}
      // A row is high enough, and would take the taps of the one above it.
      hitSlop={height || minHeight ? undefined : { top: 10, bottom: 10 }}
      style={[styles.row, style]}
      onPress={() => click?.()}
    >
      <Icon iconCode={checked ? glyphs.tickedCircle : glyphs.circle} style={{ fontSize, color }} />
      <Text style={[styles.title, { fontSize }, titleStyle]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  title: { flexShrink: 1, marginLeft: 6, color: viewStyle.font.color.c333 },
});
