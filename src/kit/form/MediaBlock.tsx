import { StyleSheet, View } from 'react-native';
import { MediaGrid, type MediaGridProps } from './MediaGrid';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface MediaBlockProps extends MediaGridProps {
  note?: string;
}

/** A section of photos and videos under its title. */
export const MediaBlock = ({ note, ...grid }: MediaBlockProps) => (
  <View style={styles.section}>
    <Text style={styles.title}>
      {grid.title}
      {!!note && <Text style={styles.note}>{note}</Text>}
    </Text>
    <MediaGrid {...grid} />
  </View>
);

const { space, text } = viewStyle;

const styles = StyleSheet.create({
  section: {
    marginTop: space.block,
    padding: space.edge,
    backgroundColor: viewStyle.background.white,
  },
  title: { ...text.title, marginBottom: space.gap },
  note: { ...text.note, fontWeight: 'normal', color: viewStyle.font.color.red },
});
