/*
 * Draws a glyph and a title in the main colour as one button, whose touch area reaches beyond the
 * row on all sides.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface GlyphLinkProps {
  glyph: Glyph;
  text: string;
  onPress: () => void;
}

/** A small action beside a title. */
export const GlyphLink = ({ glyph, text: title, onPress }: GlyphLinkProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={{ top: 10, bottom: 10, left: 6, right: 6 }}
    style={styles.link}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={styles.glyph} />
    <Text style={styles.text}>{title}</Text>
  </TouchableOpacity>
);

/**
 * The component takes its text prop under the name title, which leaves this name to the shared
 * text styles.
 */
const { text, space, font } = viewStyle;

/**
 * The colour comes after the spread, so it wins over one that text.body may bring.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  glyph: { fontSize: 16, color: font.color.main },
  text: { ...text.body, color: font.color.main },
});
