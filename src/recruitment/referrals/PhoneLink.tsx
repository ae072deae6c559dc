/*
 * Shows a phone number with a glyph and passes the number to telTool when pressed, with a touch
 * area 8 points wider on each side. A missing or empty number draws nothing: the double negation
 * turns '' into false, since a bare empty string must not end up outside a Text.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { telTool } from '../../services/publicTool/telTool';

/** A number that dials. */
export const PhoneLink = ({ phone }: { phone?: string | null }) =>
  !!phone && (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={8}
      style={styles.link}
      onPress={() => void telTool.call(phone)}
    >
      <Text style={viewStyle.text.body}>{phone}</Text>
      <Icon iconCode={glyphs.phone} style={styles.glyph} />
    </TouchableOpacity>
  );

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: viewStyle.space.line },
  glyph: { fontSize: 14, color: viewStyle.font.color.main },
});
