/*
 * Draws one picture or film of a grid with a delete mark over its top right corner. `isPhoto`
 * picks the branch: a photo is loaded by its thumbnail and can be pressed, a film gets its full
 * address and a Video. The tile holds no state, so its owner has to take the entry out in
 * `onDelete`.
 */
import { StyleSheet, View, type ImageResizeMode } from 'react-native';
import { Icon } from '../../../look/Icon';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { Video } from '../../viewers/Video';
import { thumbnail } from './thumbnail';

interface PhotoTileProps {
  address: string;
  /** Without it the tile is as wide as its place. */
  side?: number;
  isPhoto: boolean;
  /**
   * Counts for photos only; Video is not given it.
   */
  resizeMode: ImageResizeMode;
  /** Colour of the delete mark. */
  markColor?: string;
  /**
   * Without it the photo can't be pressed. A film never calls it.
   */
  onPress?: () => void;
  onDelete: () => void;
}

/** One picture or film of a grid, with its delete mark. */
export function PhotoTile({
  address,
  side,
  isPhoto,
  resizeMode,
  markColor = viewStyle.font.color.main,
  onPress,
  onDelete,
}: PhotoTileProps) {
  // A `side` of 80 gives 80 by 80. Without one, or with 0, the tile fills the width, and
  // `aspectRatio` 1 keeps it square.
  const size = side ? { width: side, height: side } : styles.filling;
  return (
    <View>
      {isPhoto ? (
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel="查看照片"
          disabled={!onPress}
          onPress={onPress}
        >
          <Image
            source={{ uri: thumbnail(address) }}
            resizeMode={resizeMode}
            style={[styles.photo, size]}
          />
        </TouchableOpacity>
      ) : (
        <Video url={address} style={size} />
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="删除"
        hitSlop={6}
        style={styles.delete}
        onPress={onDelete}
      >
        <Icon iconCode={glyphs.closeDisc} style={[styles.glyph, { color: markColor }]} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The delete mark's radius of 10 is half the glyph's 20, which makes its white ground round:
 * change both together.
 */
const styles = StyleSheet.create({
  filling: { width: '100%', aspectRatio: 1 },
  photo: { borderRadius: 4, backgroundColor: viewStyle.background.F5F5F5 },
  delete: {
    position: 'absolute',
    top: 2,
    right: 2,
    borderRadius: 10,
    backgroundColor: viewStyle.background.white,
  },
  glyph: { fontSize: 20, lineHeight: 20 },
});
