import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

/** Before the title of a card: the kind of what was bought, or what is special about it. */
export const Badge = ({
  text: title,
  color = font.color.orange,
}: {
  text: string;
  color?: string;
}) => <Text style={[styles.badge, { color, borderColor: color }]}>{title}</Text>;

/** Whom, when and where, each behind its glyph. */
export const GlyphLines = ({ lines }: { lines: [Glyph, string][] }) => (
  <View style={styles.lines}>
    {lines.map(([glyph, line]) => (
      <View key={glyph} style={styles.line}>
        <Icon iconCode={glyph} style={styles.glyph} />
        <Text numberOfLines={2} style={styles.text}>
          {line}
        </Text>
      </View>
    ))}
  </View>
);

interface CardButtonsProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What can be done, at the right of a card's foot. */
export const CardButtons = ({ style, children }: CardButtonsProps) => (
  <View style={[styles.buttons, style]}>{children}</View>
);

const { text, space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    ...text.tag,
    marginRight: space.gap,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: radius.tag,
  },
  lines: { rowGap: space.line, marginBottom: space.gap },
  line: { flexDirection: 'row' },
  glyph: { width: 22, fontSize: 14, lineHeight: 20, color: font.color.c999 },
  text: { ...text.body, flex: 1, color: font.color.c666 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: space.gap,
    marginTop: space.gap,
  },
});
