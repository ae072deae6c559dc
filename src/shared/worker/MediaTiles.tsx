import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { partOf } from '../../kit/form/formLook';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewImage } from '../../kit/form/PreviewImage';
import { TouchableOpacity } from '../../look/primitives';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { VideoPlayer } from '../../kit/viewers/VideoPlayer';

interface MediaTilesProps {
  /** What the pictures are called for who cannot see them. */
  title: string;
  photos: string[];
  videos?: string[];
  /** Shows whole pictures in place of filled tiles: papers are to be read. */
  fits?: boolean;
  onShowImages: (urls: string[], index: number) => void;
}

/** Photos, then videos, three to a row. */
export function MediaTiles({ title, photos, videos = [], fits, onShowImages }: MediaTilesProps) {
  const { width } = useWindowDimensions();
  const side = partOf(width - 80, 3);
  const tile = [styles.tile, { width: side, height: side }];
  return (
    // Addresses are known here, so there is nothing to hold a place for.
    <PreveiwControlContext value={false}>
      <View style={styles.tiles}>
        {photos.map((photo, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={`${title}${index + 1}`}
            onPress={() => onShowImages(photos, index)}
          >
            <PreviewImage
              uri={resized(photo)}
              resizeMode={fits ? 'contain' : 'cover'}
              style={tile}
            />
          </TouchableOpacity>
        ))}
        {videos.map((video, index) => (
          <VideoPlayer
            key={`video ${index}`}
            url={video}
            paused
            needPoster
            clickFullPlay
            showFullScreenPlay
            fullScreenPlayStyle={styles.fullScreen}
            style={tile}
          />
        ))}
      </View>
    </PreveiwControlContext>
  );
}

const styles = StyleSheet.create({
  // Three tiles and two gaps fill the card.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: viewStyle.space.edge },
  tile: { borderRadius: viewStyle.radius.chip, backgroundColor: viewStyle.grey.page },
  fullScreen: { right: 4, bottom: 4 },
});
