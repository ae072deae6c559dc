import { StyleSheet } from 'react-native';
import { FormLabel, formLook } from '../../kit/form/formLook';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { GlyphLink } from './GlyphLink';

interface ModuleRowProps {
  title: string;
  value?: string;
  onPress: () => void;
  onExample: () => void;
}

/** A part of the site's page, with an example of what it looks like. */
export const ModuleRow = ({ title, value, onPress, onExample }: ModuleRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress}>
    <FormLabel text={title} />
    <GlyphLink glyph={glyphs.alarm} text="示例" onPress={onExample} />
    <Text numberOfLines={2} style={styles.value}>
      {value}
    </Text>
    <RowArrow />
  </TouchableOpacity>
);

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  row: { ...formLook.row, columnGap: space.gap },
  value: { ...text.body, flex: 1, textAlign: 'right' },
});
