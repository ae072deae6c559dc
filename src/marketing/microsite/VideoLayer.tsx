import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { topBarHeight } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { VideoPlayer } from '../../kit/viewers/VideoPlayer';

/** A film over the screen, where the host has no player of its own. */
export function VideoLayer({ url, onClose }: { url: string; onClose: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <Layer onClose={onClose} animation="fade">
      <View style={styles.layer}>
        <VideoPlayer
          url={url}
          repeat
          clickFullPlay
          autoResizeWidth
          style={{ width, height: (width * 9) / 16 }}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭视频"
          hitSlop={12}
          style={styles.close}
          onPress={onClose}
        >
          <Icon iconCode={glyphs.close} style={styles.glyph} />
        </TouchableOpacity>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    justifyContent: 'center',
    marginTop: topBarHeight,
    backgroundColor: viewStyle.font.color.black,
  },
  close: { position: 'absolute', top: 16, right: 16 },
  glyph: { fontSize: 24, color: viewStyle.font.color.white },
});
