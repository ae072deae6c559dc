/*
 * Draws one pressable row for a lesson: an optional mark, the cover with a play sign and a badge,
 * the name with a detail below it, and a state at the end. It decides nothing about the lesson
 * itself; the caller words the badge, detail and state and picks the badge's colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface LessonRowProps {
  /**
   * A missing or empty address falls back to the shared error picture.
   */
  coverUrl?: string | null;
  /** On the picture: what the lesson costs, or how it stands. */
  badge: string;
  /**
   * Turns the badge's ground from orange to green; the wording stays the caller's.
   */
  isGreen: boolean;
  name?: string | null;
  /**
   * An empty text leaves the line out, and the name then stands alone in the middle of the row.
   */
  detail: string;
  /** Before the picture. */
  mark?: ReactNode;
  /** At the right end. */
  state?: string;
  onPress: () => void;
}

/** A lesson that can be watched. */
export const LessonRow = ({
  coverUrl,
  badge,
  isGreen,
  name,
  detail,
  mark,
  state,
  onPress,
}: LessonRowProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    {mark}
    <View style={styles.cover}>
      <Image source={{ uri: coverUrl || viewStyle.image.imageError }} style={styles.picture} />
      <View style={styles.shade}>
        <Icon iconCode={glyphs.start} style={styles.play} />
      </View>
      <Text style={[styles.badge, isGreen && styles.green]}>{badge}</Text>
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={text.body}>
        {name}
      </Text>
      {!!detail && <Text style={text.hint}>{detail}</Text>}
    </View>
    {!!state && <Text style={text.note}>{state}</Text>}
  </TouchableOpacity>
);

const { text, space, radius, font, background } = viewStyle;

/**
 * The cover hides what overflows, so its round corners also cut the picture, shade and badge. The
 * badge is drawn after the shade and so is not darkened by it. The texts take all the spare width,
 * which keeps the state at the right end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    paddingHorizontal: space.edge,
    paddingVertical: space.gap,
  },
  cover: { width: 84, height: 48, overflow: 'hidden', borderRadius: radius.chip },
  picture: { width: 84, height: 48 },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: background.black_0_3,
  },
  play: { fontSize: 18, color: font.color.white },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 4,
    borderBottomRightRadius: radius.chip,
    fontSize: 10,
    lineHeight: 14,
    color: font.color.white,
    backgroundColor: background.orange,
  },
  green: { backgroundColor: background.green },
  texts: { flex: 1, rowGap: 2 },
});
