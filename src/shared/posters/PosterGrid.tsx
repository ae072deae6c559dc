/*
 * Lays posters out in rows of three, each a button with a picture above a one-line caption.
 * PagedRows gets the pages and calls back for each poster, while captionOf supplies the caption
 * and itemClick receives the whole poster that was pressed. The grid keeps no state of its own.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import type { Pages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import type { Sent } from '../../services/request/sent';

interface PosterGridProps<Poster> {
  pages: Pages<Poster>;
  captionOf: (poster: Poster) => string | null | undefined;
  emptyText?: string;
  itemClick: (poster: Poster) => void;
}

const COLUMNS = 3;
const SIZE = '?x-oss-process=image/resize,m_lfit,h_667,w_375';

/** Posters to choose from. */
export function PosterGrid<Poster extends Sent<{ picUrl: string }>>({
  pages,
  captionOf,
  emptyText,
  itemClick,
}: PosterGridProps<Poster>) {
  // The 42 is what the row style spends across the window: 10 of padding on both sides and two
  // gaps of 11. A window 390 wide gives (390 - 42) / 3 = 116 per poster and a picture about 194
  // high, so a changed padding, gap or column count needs a new sum here.
  const width = (useWindowDimensions().width - 42) / COLUMNS;
  return (
    <PagedRows
      pages={pages}
      numColumns={COLUMNS}
      columnWrapperStyle={styles.row}
      emptyText={emptyText}
      renderItem={(poster) => (
        <TouchableOpacity
          accessibilityRole="button"
          style={{ width }}
          onPress={() => itemClick(poster)}
        >
          <Image
            source={{ uri: poster.picUrl ? resized(poster.picUrl, SIZE) : '' }}
            style={[styles.picture, { height: width * 1.67 }]}
          />
          <Text numberOfLines={1} style={styles.name}>
            {captionOf(poster)}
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
