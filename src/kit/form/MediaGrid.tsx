import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { hostPlayer } from '../viewers/hostPlayer';
import { VideoPlayer } from '../viewers/VideoPlayer';
import { SortableGrid } from './SortableGrid';

export interface MediaGridProps {
  /** What the tiles are called for who cannot see them. */
  title: string;
  photos: string[];
  /** Whether a film stands at this place among the photos, and is put in order with them. */
  isVideo?: (index: number) => boolean;
  /** Films that always follow the photos. */
  videos?: string[];
  /** Without it there is no tile that adds. */
  onAdd?: () => void;
  onPressPhoto: (index: number) => void;
  onPressVideo?: (index: number) => void;
  /** The photos in their new order. */
  onSort: (photos: string[]) => void;
  onDragging?: (isDragging: boolean) => void;
}

interface Tile {
  key: string;
  kind: 'photo' | 'video' | 'add';
  address: string;
  index: number;
  isFixed?: boolean;
}

const COLUMNS = 4;
/** Has a tile take a quarter of the page less 10, between the insets of the page. */
const GAP = (COLUMNS * 10 - 2 * viewStyle.space.edge) / (COLUMNS - 1);

/** One picture may have been added twice. */
const tilesOf = (kind: Tile['kind'], addresses: string[]): Tile[] =>
  addresses.map((address, index) => ({
    key: `${kind} ${address} ${addresses.slice(0, index).filter((held) => held === address).length}`,
    kind,
    address,
    index,
    isFixed: kind !== 'photo',
  }));

/** Photos, which a long press lets the user put in order, then videos, then the tile that adds. */
export function MediaGrid({
  title,
  photos,
  isVideo,
  videos = [],
  onAdd,
  onPressPhoto,
  onPressVideo,
  onSort,
  onDragging,
}: MediaGridProps) {
  const draw = ({ kind, address, index }: Tile) => {
    const isAmongPhotos = kind === 'photo';
    if (isAmongPhotos && !isVideo?.(index)) {
      return (
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel={`${title}${index + 1}`}
          onPress={() => onPressPhoto(index)}
        >
          <Image source={{ uri: resized(address) }} style={styles.tile} />
        </TouchableOpacity>
      );
    }
    if (kind !== 'add') {
      return (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`视频${index + 1}`}
          onPress={() => (isAmongPhotos ? onPressPhoto : onPressVideo)?.(index)}
        >
          <VideoPlayer
            url={address}
            paused
            repeat
            needPoster
            disabled
            // Where the menu of a tap can't open it.
            showFullScreenPlay={!hostPlayer()}
            fullScreenPlayStyle={styles.fullScreen}
            style={styles.tile}
          />
        </TouchableOpacity>
      );
    }
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        style={[styles.tile, styles.add]}
        onPress={onAdd}
      >
        <Icon iconCode={glyphs.plus} style={styles.plus} />
      </TouchableOpacity>
    );
  };

  return (
    <SortableGrid
      items={[
        ...tilesOf('photo', photos),
        ...tilesOf('video', videos),
        ...tilesOf('add', onAdd ? [''] : []),
      ]}
      columns={COLUMNS}
      gap={GAP}
      renderItem={draw}
      onSort={(tiles) => onSort(tiles.slice(0, photos.length).map(({ address }) => address))}
      onDragging={onDragging}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: viewStyle.radius.chip,
    backgroundColor: viewStyle.grey.page,
    overflow: 'hidden',
  },
  fullScreen: { right: 4, bottom: 4 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: viewStyle.colours.uploadFrame,
    backgroundColor: viewStyle.colours.uploadGround,
  },
  plus: { fontSize: 28, color: viewStyle.font.color.c999 },
});
