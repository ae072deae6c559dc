import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { topBarHeight } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { VideoSurface } from '../../kit/viewers/VideoSurface';
import type { VideoSurfaceHandle } from '../../kit/viewers/videoSurfaceProps';

/** A film over the screen, where the host has no player of its own. It plays at once. */
export function VideoLayer({ url, onClose }: { url: string; onClose: () => void }) {
  const player = useRef<VideoSurfaceHandle>(null);
  return (
    <Layer onClose={onClose} animation="fade">
      <View style={styles.layer}>
        <VideoSurface ref={player} url={url} paused={false} repeat />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="全屏播放"
          style={StyleSheet.absoluteFill}
          onPress={() => player.current?.presentFullScreen(true)}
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
  layer: { flex: 1, marginTop: topBarHeight, backgroundColor: viewStyle.font.color.black },
  close: { position: 'absolute', top: 16, right: 16 },
  glyph: { fontSize: 24, color: viewStyle.font.color.white },
});
