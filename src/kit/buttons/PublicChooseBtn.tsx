/*
 * Draws a chip whose colours follow `checked`. It keeps no state: a tap only calls `click`, and
 * the chip changes when its owner passes another `checked`.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/**
 * Each colour can be given alone. With only a `borderColor` of "red", the fill and the text keep
 * the theme's colours.
 */
export interface CheckedStyle {
  borderColor?: string;
  backgroundColor?: string;
  fontColor?: string;
}

export interface PublicChooseBtnProps {
  title?: SentText;
  checked?: boolean | null;
  /** Colours of the chosen chip in place of the theme's. */
  checkedStyle?: CheckedStyle;
  /** Bold text while chosen. */
  checkedFontWeight?: boolean;
  fontSize?: number;
  click?: () => void;
  style?: StyleProp<ViewStyle>;
}

const chosen: Required<CheckedStyle> = {
  borderColor: viewStyle.font.color.main,
  backgroundColor: viewStyle.background.mainThemeColor10,
  fontColor: viewStyle.font.color.main,
};
/**
 * The border has the colour of the fill and so can't be seen, but it is still there: a chip keeps
 * its size when it is chosen.
 */
const free: Required<CheckedStyle> = {
  borderColor: viewStyle.background.F5F5F5,
  backgroundColor: viewStyle.background.F5F5F5,
  fontColor: viewStyle.font.color.c666,
};

/** A choice chip. */
export function PublicChooseBtn({
  title,
  checked,
  checkedStyle,
  checkedFontWeight,
  fontSize = 14,
  click,
  style,
}: PublicChooseBtnProps) {
  // The text colour is taken out because it belongs to the `Text`; the other two go to the box.
  // `checkedStyle` has no effect on a chip that is not chosen.
  const { fontColor, ...box } = checked ? { ...chosen, ...checkedStyle } : free;
  const fontWeight = checked && checkedFontWeight ? 'bold' : 'normal';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: !!checked }}
      hitSlop={{ top: 5, bottom: 5 }}
      style={[styles.chip, box, style]}
      onPress={() => click?.()}
    >
      <Text numberOfLines={1} style={{ fontSize, fontWeight, color: fontColor }}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
  },
});
