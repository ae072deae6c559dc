import { StyleSheet, View } from 'react-native';
import { MediaGrid, type MediaGridProps } from '../../../kit/form/MediaGrid';
import { Text } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';

interface MediaTilesProps extends MediaGridProps {
  note?: string;
}

/** A section of photos and videos under its title. */
export const MediaTiles = ({ note, ...grid }: MediaTilesProps) => (
  <View style={styles.section}>
    <Text style={styles.title}>
      {grid.title}
      {!!note && <Text style={styles.note}>{note}</Text>}
    </Text>
    <MediaGrid {...grid} />
  </View>
);

const { c333, red } = viewStyle.font.color;

const styles = StyleSheet.create({
  section: {
    marginTop: 12,
    paddingHorizontal: 12,
    paddingBottom: 16,
    backgroundColor: '#FFFFFF',
  },
  title: { marginVertical: 14, fontSize: 16, lineHeight: 22, color: c333 },
  note: { fontSize: 12, color: red },
});
