/*
 * Shows the picture and video viewers with sample media whose addresses are built from the
 * configured picture host. ViewerSample opens two full viewers on the same pictures, one through a
 * ref and one through state. The remaining samples need no state: they set the same picture or
 * film side by side under different props, so that sizing, posters and controls can be compared.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { AutoSizeImage } from '../../../kit/viewers/AutoSizeImage';
import { ImageViewerModal } from '../../../kit/viewers/ImageViewerModal';
import { Video } from '../../../kit/viewers/Video';
import { VideoPlayer } from '../../../kit/viewers/VideoPlayer';
import { Viewer, type ViewerHandle } from '../../../kit/viewers/Viewer';
import { settings } from '../../../config/settings';
import type { Sample } from './sample';

/**
 * Read once when the module loads, so film and pictures keep this host even if settings change
 * later.
 */
const { picture } = settings.hosts;
const film = `${picture}/sample/course-1.mp4`;
const pictures = ['room-1.png', 'paper-健康证.png', 'woman-3.png', 'missing'].map((name) => ({
  url: `${picture}/sample/${name}`,
}));

function ViewerSample() {
  // Two ways of opening: Viewer is told through its handle, and keeps no visibility here, while
  // ImageViewerModal follows visible and needs onDismiss to clear it. The ref is null until Viewer
  // has mounted, hence the optional call.
  const viewer = useRef<ViewerHandle>(null);
  const [visible, setVisible] = useState(false);
  return (
    <View>
      <PublicPageBtn
        btnConfig={[
          { text: '查看器', click: () => viewer.current?.showImageViewer(pictures, 1) },
          { text: '可保存的查看器', click: () => setVisible(true) },
        ]}
      />
      <Viewer ref={viewer} />
      <ImageViewerModal
        visible={visible}
        imageUrls={pictures}
        imageIndex={0}
        onDismiss={() => setVisible(false)}
      />
    </View>
  );
}

export const viewersSamples: Sample[] = [
  { title: 'Viewer、ImageViewerModal：双指或双击缩放，长按保存', render: () => <ViewerSample /> },
  {
    title: 'AutoSizeImage：默认、宽 160、高 60',
    // One picture under three constraints: no size at all, a width of 160, and a height of 60 with
    // initialWidth 0.
    render: () => (
      <View style={styles.row}>
        <AutoSizeImage source={{ uri: pictures[0]!.url }} style={styles.plain} />
        <AutoSizeImage source={{ uri: pictures[0]!.url }} style={styles.wide} />
        <AutoSizeImage source={{ uri: pictures[0]!.url }} initialWidth={0} style={styles.low} />
      </View>
    ),
  },
  {
    title: 'Video：暂停、播放中、带封面',
    // Only the middle video is told to play, with paused={false}, and it is muted and repeats; the
    // other two leave paused to the component's default.
    render: () => (
      <View style={styles.row}>
        <Video url={film} style={styles.tile} />
        <Video url={film} style={styles.large} paused={false} muted repeat fullscreen />
        <Video url={film} style={styles.tile} poster={pictures[0]!.url} />
      </View>
    ),
  },
  {
    title: 'VideoPlayer：点按播放、封面全屏播放、可删除、没有地址',
    render: () => (
      <View style={styles.row}>
        <VideoPlayer url={film} paused style={styles.tile} />
        <VideoPlayer
          url={film}
          paused
          needPoster
          clickFullPlay
          showFullScreenPlay
          showDelete
          style={styles.tile}
        />
        <VideoPlayer url="" paused needPoster showDelete style={styles.tile} />
      </View>
    ),
  },
  {
    title: 'VideoPlayer：带播放控件',
    render: () => <VideoPlayer url={film} paused controls autoResizeWidth style={styles.screen} />,
  },
];

/**
 * Rows wrap: the Video sample takes 88 + 180 + 88 plus two gaps of 10 and 32 of padding, 408 in
 * all, so a narrower screen moves the last tile to a new line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: 10,
    paddingHorizontal: 16,
  },
  plain: { borderRadius: 4 },
  wide: { width: 160, borderRadius: 4 },
  low: { height: 60, borderRadius: 4 },
  tile: { width: 88, height: 88, borderRadius: 4 },
  large: { width: 180, height: 135, borderRadius: 4 },
  screen: { width: '100%', height: 200 },
});
