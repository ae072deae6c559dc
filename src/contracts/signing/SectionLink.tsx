/*
 * Draws a short link for the title line of a card, with a glyph before the text or else an arrow
 * after it. The area that reacts to a press is 10 wider on each side than what is drawn.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface SectionLinkProps {
  /**
   * Also the name that a screen reader speaks.
   */
  text: string;
  /** Before the text; without it an arrow follows. */
  glyph?: Glyph;
  onPress: () => void;
}

/** What the title line of a section leads to. */
export const SectionLink = ({ text, glyph, onPress }: SectionLinkProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text}
    hitSlop={10}
    style={styles.link}
    onPress={onPress}
  >
    {glyph && <Icon iconCode={glyph} style={styles.text} />}
    <Text style={styles.text}>{text}</Text>
    {!glyph && <RowArrow size={14} color={main} />}
  </TouchableOpacity>
);

/**
 * One colour for the arrow, which takes it as a prop, and for text and glyph, which take it from
 * the style.
 */
const { main } = viewStyle.font.color;

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: viewStyle.space.line },
  text: { ...viewStyle.text.body, color: main },
});
