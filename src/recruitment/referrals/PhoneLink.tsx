import { StyleSheet } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { telTool } from '../../services/publicTool/telTool';

/** A number that dials. */
export const PhoneLink = ({ phone }: { phone?: string | null }) => (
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
