/*
 * Renders a white strip with up to two icon lines on the left and a code picture on the right.
 * Without lines and code nothing is drawn. With the code alone the empty text column still
 * stretches and keeps the picture at the right edge.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface PosterFootProps {
  /** Company, and whom to turn to; without them only the code. */
  lines?: { company: string; contact: string };
  code?: { uri: string };
  /**
   * Applied after the strip's own style, so it can override the height or the ground.
   */
  style?: StyleProp<ViewStyle>;
}

/** The strip on a poster that says who it is from. */
export const PosterFoot = ({ lines, code, style }: PosterFootProps) =>
  (lines || code) && (
    <View style={[styles.strip, style]}>
      <View style={styles.contact}>
        {lines && (
          <>
            <ContactLine glyph={glyphs.company} text={lines.company} />
            <ContactLine glyph={glyphs.user} text={lines.contact} />
          </>
        )}
      </View>
      {code && <Image accessibilityLabel="二维码" source={code} style={styles.code} />}
    </View>
  );

/**
 * A text longer than two lines is cut, which keeps a long name from outgrowing the fixed height of
 * the strip.
 */
const ContactLine = ({ glyph, text }: { glyph: Glyph; text: string }) => (
  <View style={styles.line}>
    <Icon iconCode={glyph} style={styles.glyph} />
    <Text numberOfLines={2} style={styles.text}>
      {text}
    </Text>
  </View>
);

const { space, font, background } = viewStyle;

/**
 * The code's 72 centred in the strip's 96 leaves 12 above and below; a larger picture needs a
 * higher strip.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    height: 96,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  contact: { flex: 1, rowGap: space.gap },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  glyph: { fontSize: 14, color: font.color.c333 },
  text: { flexShrink: 1, fontSize: 14, color: font.color.c333 },
  code: { width: 72, height: 72 },
});
