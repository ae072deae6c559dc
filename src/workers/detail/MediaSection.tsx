import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { partOf } from '../../kit/form/formLook';
import { PreviewImage } from '../../kit/form/PreviewImage';
import { TouchableOpacity } from '../../kit/primitives';
import { resized } from '../../kit/theme/pictures';
import { VideoPlayer } from '../../kit/viewers/VideoPlayer';
import { ResumeSection } from './ResumeSection';

interface MediaSectionProps {
  title: string;
  photos?: string[] | null;
  videos?: string[] | null;
  onShowImages: (urls: string[], index: number) => void;
}

/** Tiles of the worker's photos and videos; without any there is no section. */
export const MediaSection = memo(function MediaSection({
  title,
  photos,
  videos,
  onShowImages,
}: MediaSectionProps) {
  const { width } = useWindowDimensions();
  const side = partOf(width - 80, 3);
  const tile = { width: side, height: side };
  const shownPhotos = (photos ?? []).filter(Boolean);
  const shownVideos = (videos ?? []).filter(Boolean);
  const count = shownPhotos.length + shownVideos.length;
  if (count === 0) return null;
  return (
    <ResumeSection title={`${title}(${count})`}>
      <View style={styles.tiles}>
        {shownPhotos.map((photo, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={`${title}${index + 1}`}
            onPress={() => onShowImages(shownPhotos, index)}
          >
            <PreviewImage uri={resized(photo)} style={[styles.tile, tile]} />
          </TouchableOpacity>
        ))}
        {shownVideos.map((video, index) => (
          <VideoPlayer
            key={`video ${index}`}
            url={video}
            paused
            needPoster
            clickFullPlay
            showFullScreenPlay
            fullScreenPlayStyle={styles.fullScreen}
            style={[styles.tile, tile]}
          />
        ))}
      </View>
    </ResumeSection>
  );
});

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { borderRadius: 6 },
  fullScreen: { right: 4, bottom: 4 },
});
