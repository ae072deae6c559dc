/*
 * Renders three coloured badges in a row that wraps: two fixed claims and the days of use, each a
 * tick with its text in the given colour.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../look/Icon';
import { Text } from '../look/primitives';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';

interface PublisherMarksProps {
  /**
   * Null or undefined shows as 0 days, so the third mark is there even before the number is known.
   */
  useSystemDate?: number | null;
  color: string;
}

/** What speaks for whoever publishes orders. */
export const PublisherMarks = ({ useSystemDate, color }: PublisherMarksProps) => (
  <View style={styles.marks}>
    {['已同意合单公约', '营业执照已认证', `已用Torvin系统${useSystemDate ?? 0}天`].map((mark) => (
      <View key={mark} style={styles.mark}>
        <Icon iconCode={glyphs.badgeTick} style={[styles.glyph, { color }]} />
        <Text style={[styles.text, { color }]}>{mark}</Text>
      </View>
    ))}
  </View>
);

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.gap },
  mark: { flexDirection: 'row', alignItems: 'center' },
  glyph: { marginRight: 2, fontSize: 12 },
  text: text.tag,
});
