import { StyleSheet, useWindowDimensions } from 'react-native';
import { DefaultListView } from '../../kit/list/DefaultListView';
import { usePages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { queryPosters } from './api';
import type { DailyPoster } from './records';

interface DailyPosterGridProps {
  /** Category; an empty one stands for all. */
  lab: string;
  itemClick: (poster: DailyPoster) => void;
}

const COLUMNS = 3;
const SIZE = '?x-oss-process=image/resize,m_lfit,h_667,w_375';

export function DailyPosterGrid({ lab, itemClick }: DailyPosterGridProps) {
  const width = (useWindowDimensions().width - 42) / COLUMNS;
  const pages = usePages({ pageSize: 12, lab }, queryPosters);
  return (
    <DefaultListView
      pages={pages}
      numColumns={COLUMNS}
      showItemSeparator={false}
      columnWrapperStyle={styles.row}
      extraData={width}
      renderItem={(poster) => (
        <TouchableOpacity
          accessibilityRole="button"
          style={{ width }}
          onPress={() => itemClick(poster)}
        >
          <Image
            source={{ uri: poster.picUrl ? poster.picUrl + SIZE : '' }}
            style={[styles.picture, { height: width * 1.67 }]}
          />
          <Text numberOfLines={1} style={styles.name}>
            {poster.name}
          </Text>
        </TouchableOpacity>
      )}
    />
  );
}

const { text, radius, grey } = viewStyle;

const styles = StyleSheet.create({
  row: { columnGap: 11, paddingHorizontal: 10, paddingVertical: 6 },
  picture: { width: '100%', borderRadius: radius.chip, backgroundColor: grey.frame },
  name: { ...text.note, marginTop: 4, textAlign: 'center' },
});
