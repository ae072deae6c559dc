import { useState } from 'react';
import {
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
  type ImageStyle,
} from 'react-native';
import { settings } from '../../../config/settings';
import type { SentText } from '../../../services/request/sent';
import { Icon } from '../../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import type { Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';

interface ChoiceChipProps {
  text: SentText | undefined;
  isChosen?: boolean;
  /** Marks a chosen chip with a tick in its corner. */
  hasTick?: boolean;
  disabled?: boolean;
  /** Drawn before the text. */
  glyph?: Glyph;
  /** Without it the chip fills its column. */
  width?: number;
  fontSize?: number;
  onPress: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  tickStyle?: StyleProp<ImageStyle>;
}

const tick = {
  uri: `${settings.hosts.objectStore}/queloresource/appimage/select_box_grid_checked.png`,
};

export const CHIP_HEIGHT = 36;
const INSET = 4;
const FRAME = 1;
const SMALL = 12;
/** Chips stand 10 apart: a touch between two of them is meant for the nearer one. */
const HALF_GAP = 5;

/** Chinese characters are as wide as they are high, Latin ones and digits about half as wide. */
const isLonger = (text: string, room: number, size: number) =>
  [...text].reduce((sum, character) => sum + (character > '\u2E80' ? size : size * 0.6), 0) > room;

/** One choice of a grid. Two lines of small text fit; what is longer is cut. */
export function ChoiceChip({
  text,
  isChosen = false,
  hasTick = false,
  disabled = false,
  glyph,
  width,
  fontSize = SMALL,
  onPress,
  onLongPress,
  style,
  textStyle,
  tickStyle,
}: ChoiceChipProps) {
  const [columnWidth, setColumnWidth] = useState(Infinity);
  const size = StyleSheet.flatten(textStyle)?.fontSize ?? fontSize;
  const mayShrink = size > SMALL;
  const room = (width ?? columnWidth) - 2 * (INSET + FRAME);
  const isSmall = mayShrink && isLonger(String(text ?? ''), room, size);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isChosen, disabled }}
      disabled={disabled}
      hitSlop={HALF_GAP}
      style={[styles.chip, isChosen && styles.chosen, { width: width ?? '100%' }, style]}
      onLayout={
        mayShrink && width === undefined
          ? ({ nativeEvent }) => setColumnWidth(nativeEvent.layout.width)
          : undefined
      }
      onPress={onPress}
      onLongPress={onLongPress}
    >
      {!!glyph && <Icon iconCode={glyph} style={styles.glyph} />}
      <Text
        numberOfLines={glyph ? 1 : 2}
        style={[
          styles.text,
          { fontSize, lineHeight: fontSize + 3 },
          isChosen && styles.chosenText,
          disabled && styles.off,
          textStyle,
          isSmall && styles.small,
        ]}
      >
        {text}
      </Text>
      {isChosen && hasTick && <Image source={tick} style={[styles.tick, tickStyle]} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: CHIP_HEIGHT,
    paddingHorizontal: INSET,
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
    backgroundColor: viewStyle.grey.page,
    overflow: 'hidden',
  },
  chosen: {
    borderColor: viewStyle.font.color.main,
    backgroundColor: viewStyle.background.mainThemeColor10,
  },
  glyph: { marginRight: 4, fontSize: 14, color: viewStyle.font.color.c666 },
  text: { flexShrink: 1, textAlign: 'center', color: viewStyle.font.color.c666 },
  small: { fontSize: SMALL, lineHeight: 15 },
  off: { color: viewStyle.grey.hint },
  chosenText: { color: viewStyle.font.color.main },
  tick: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20 },
});
