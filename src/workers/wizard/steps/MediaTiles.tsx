import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SortableGrid } from '../../../kit/form/SortableGrid';
import { Icon } from '../../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../../kit/primitives';
import { resized } from '../../../kit/theme/pictures';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { VideoPlayer } from '../../../kit/viewers/VideoPlayer';

interface MediaTilesProps {
  title: string;
  note?: string;
  photos: string[];
  videos?: string[];
  onAdd: () => void;
  onPressPhoto: (index: number) => void;
  onPressVideo?: (index: number) => void;
  /** The photos in their new order. */
  onSort: (photos: string[]) => void;
  onDragging: (isDragging: boolean) => void;
}

interface Tile {
  key: string;
  kind: 'photo' | 'video' | 'add';
  address: string;
  index: number;
  isFixed?: boolean;
}

const PLUS = 59685;
const COLUMNS = 4;
const INSET = 12;
/** What a line of tiles leaves of the width is 10 for each: insets, and the gaps between them. */
const GAP = (COLUMNS * 10 - 2 * INSET) / (COLUMNS - 1);

/** One picture may have been added twice. */
const tilesOf = (kind: Tile['kind'], addresses: string[]): Tile[] =>
  addresses.map((address, index) => ({
    key: `${kind} ${address} ${addresses.slice(0, index).filter((held) => held === address).length}`,
    kind,
    address,
    index,
    isFixed: kind !== 'photo',
  }));

/** A section of tiles: photos, which can be put in order, then videos, then the one that adds. */
export function MediaTiles({
  title,
  note,
  photos,
  videos = [],
  onAdd,
  onPressPhoto,
  onPressVideo,
  onSort,
  onDragging,
}: MediaTilesProps) {
  const { width } = useWindowDimensions();
  const side = width / COLUMNS - 10;
  const size = { width: side, height: side };

  const draw = ({ kind, address, index }: Tile) => {
    if (kind === 'photo') {
      return (
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel={`${title}${index + 1}`}
          onPress={() => onPressPhoto(index)}
        >
          <Image source={{ uri: resized(address) }} style={[styles.tile, size]} />
        </TouchableOpacity>
      );
    }
    if (kind === 'video') {
      return (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`视频${index + 1}`}
          onPress={() => onPressVideo?.(index)}
        >
          <VideoPlayer
            url={address}
            paused
            repeat
            needPoster
            disabled
            showFullScreenPlay={Platform.OS === 'ios'}
            fullScreenPlayStyle={styles.fullScreen}
            style={[styles.tile, size]}
          />
        </TouchableOpacity>
      );
    }
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        style={[styles.tile, styles.add, size]}
        onPress={onAdd}
      >
        <Icon iconCode={PLUS} style={styles.plus} />
      </TouchableOpacity>
    );
  };

  return (
    <View style={styles.section}>
      <Text style={styles.title}>
        {title}
        {!!note && <Text style={styles.note}>{note}</Text>}
      </Text>
      <SortableGrid
        items={[...tilesOf('photo', photos), ...tilesOf('video', videos), ...tilesOf('add', [''])]}
        columns={COLUMNS}
        gap={GAP}
        renderItem={draw}
        onSort={(tiles) => onSort(tiles.slice(0, photos.length).map(({ address }) => address))}
        onDragging={onDragging}
      />
    </View>
  );
}

const { c333, c999, red } = viewStyle.font.color;

const styles = StyleSheet.create({
  section: {
    marginTop: 12,
    paddingHorizontal: INSET,
    paddingBottom: 16,
    backgroundColor: '#FFFFFF',
  },
  title: { marginVertical: 14, fontSize: 16, lineHeight: 22, color: c333 },
  note: { fontSize: 12, color: red },
  tile: { borderRadius: 6, backgroundColor: viewStyle.background.F5F5F5, overflow: 'hidden' },
  fullScreen: { right: 4, bottom: 4 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#B9C4D6',
    backgroundColor: '#F7F9FC',
  },
  plus: { fontSize: 28, color: c999 },
});
