/*
 * Draws one pressable row of a panel: a framed tag with a word and a count, a text, and an arrow.
 * The middle column reports its width after layout, the state keeps it, and the next render has
 * `shortenText` cut a plain text to the room that this width gives. A composed text skips that
 * path.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { viewStyle } from '../../../look/viewStyle';
import { shortenText } from './shortenText';

interface ReminderPanelRowProps {
  color: string;
  tag: string;
  /** Missing while it is not known. */
  count?: number;
  /** A plain text is cut to three lines; a composed one shows whole. */
  text: ReactNode;
  onPress: () => void;
}

/**
 * Serves as font size and as the divisor in `roomFor`, which takes a Chinese character to be as
 * wide as the font size.
 */
const TEXT_SIZE = 11;
/**
 * Used for the cut and for `numberOfLines`, which must agree. A width of 240 gives 3 * (21 - 1) =
 * 60 characters.
 */
const LINES = 3;

/** Chinese characters that surely fit: the last of each line may have to move to the next. */
const roomFor = (width: number) => LINES * (Math.floor(width / TEXT_SIZE) - 1);

export function ReminderPanelRow({ color, tag, count, text, onPress }: ReminderPanelRowProps) {
  // Stays 0 until the first layout. Till then the whole text goes out uncut, since `roomFor(0)`
  // would be -3.
  const [width, setWidth] = useState(0);
  const isPlain = typeof text === 'string';
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
      <View style={[styles.tag, { borderColor: color }]}>
        <Text style={[styles.word, { backgroundColor: color }]}>{tag}</Text>
        <Text style={[styles.count, { color }]} numberOfLines={1} adjustsFontSizeToFit>
          {count ?? '--'}
        </Text>
      </View>
      <View
        style={styles.middle}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Text style={styles.text} numberOfLines={isPlain ? LINES : undefined}>
          {isPlain && width ? shortenText(text, roomFor(width)) : text}
        </Text>
      </View>
      <RowArrow />
    </TouchableOpacity>
  );
}

const { space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    minHeight: 58,
    padding: space.edge,
  },
  tag: { width: 34, height: 34, borderWidth: 1, borderRadius: radius.chip, overflow: 'hidden' },
  word: {
    height: 16,
    fontSize: TEXT_SIZE,
    lineHeight: 16,
    textAlign: 'center',
    color: font.color.white,
  },
  count: { height: 16, fontSize: 12, lineHeight: 16, fontWeight: '600', textAlign: 'center' },
  middle: { flex: 1 },
  text: { fontSize: TEXT_SIZE, lineHeight: 17, color: font.color.c333 },
});
