import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isEmpty } from '../../services/values/checks';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { ControlledVideo, type ControlledVideoHandle } from './ControlledVideo';
import type { Size } from './naturalSize';
import { hostPlayer } from './hostPlayer';
import { VideoPoster } from './VideoPoster';
import { VideoSurface } from './VideoSurface';
import type { VideoSurfaceHandle } from './videoSurfaceProps';

export interface VideoPlayerHandle {
  fullScreenPlay: () => void;
}

export interface VideoPlayerProps {
  ref?: Ref<VideoPlayerHandle>;
  url?: string | null;
  style?: StyleProp<ViewStyle>;
  /** Paused at first show; iOS always starts paused. */
  paused?: boolean;
  repeat?: boolean;
  /** Timer, buttons and seek bar in place of the tap that plays and pauses. */
  controls?: boolean;
  needPoster?: boolean;
  /** A tap plays full screen. */
  clickFullPlay?: boolean;
  showFullScreenPlay?: boolean;
  fullScreenPlayStyle?: StyleProp<ViewStyle>;
  /** Read at first show. */
  showDelete?: boolean;
  deleteClick?: () => void;
  /** Takes the width from the film's shape. */
  autoResizeWidth?: boolean;
  disabled?: boolean;
  /** With `controls`: asked before playing; `answer(true)` plays, `answer(false)` does not. */
  onPlayBefore?: (answer: (play: boolean) => void) => void;
}

/** The inline film of the feature screens. */
export function VideoPlayer({
  ref,
  url,
  style,
  paused: givenPaused,
  repeat: givenRepeat = false,
  controls = false,
  needPoster,
  clickFullPlay,
  showFullScreenPlay,
  fullScreenPlayStyle,
  showDelete,
  deleteClick,
  autoResizeWidth,
  disabled,
  onPlayBefore,
}: VideoPlayerProps) {
  const plain = useRef<VideoSurfaceHandle>(null);
  const controlled = useRef<ControlledVideoHandle>(null);
  const [startsPaused] = useState(Platform.OS === 'ios' || !!givenPaused);
  const [paused, setPaused] = useState(startsPaused);
  const [repeat] = useState(givenRepeat);
  const [hasDelete] = useState(showDelete);
  const [view, setView] = useState<Size>({ width: 0, height: 0 });
  const [film, setFilm] = useState<Size>();
  /** The film that has been played inline, whose own picture the poster must not hide. */
  const [started, setStarted] = useState<string | null>();

  const isFirstShow = useRef(true);
  useEffect(() => {
    if (isFirstShow.current ? !startsPaused : givenPaused === false) controlled.current?.play();
    isFirstShow.current = false;
  }, [givenPaused, startsPaused]);

  function fullScreenPlay() {
    if (!controls) setPaused(true);
    const playByHost = hostPlayer();
    if (playByHost) playByHost(url ?? '');
    else if (controls) controlled.current?.presentFullScreen();
    else plain.current?.presentFullScreen(true);
  }
  useImperativeHandle(ref, () => ({ fullScreenPlay }));

  const { width, height } = StyleSheet.flatten(style) ?? {};
  // What is not given in points is known once it is laid out.
  const frame = { width: Number(width) || view.width, height: Number(height) || view.height };
  const hasPoster =
    needPoster && !!frame.width && !isEmpty(url) && (clickFullPlay || started !== url);
  const size = {
    width: autoResizeWidth && film ? (view.height * film.width) / film.height : view.width,
    height: view.height,
  };
  const player = {
    url,
    repeat,
    onLoad: setFilm,
    onProgress: (seconds: number) => seconds > 0 && setStarted(url),
  };

  return (
    <View
      style={[styles.view, !controls && styles.dark, style]}
      onLayout={({ nativeEvent }) => setView(nativeEvent.layout)}
    >
      {controls ? (
        <ControlledVideo
          {...player}
          ref={controlled}
          size={size}
          onFullScreen={fullScreenPlay}
          onPlayBefore={onPlayBefore}
        />
      ) : (
        <View style={size}>
          <VideoSurface
            {...player}
            ref={plain}
            paused={paused}
            resizeMode="stretch"
            onEnd={() => {
              if (repeat) return;
              setPaused(true);
              plain.current?.seek(0);
            }}
          />
        </View>
      )}
      {hasPoster && <VideoPoster key={url} url={url!} size={frame} />}
      {!controls && (
        <TouchableOpacity
          style={[styles.picture, paused && styles.shade]}
          disabled={disabled}
          accessibilityLabel={paused || clickFullPlay ? '播放视频' : '暂停视频'}
          onPress={clickFullPlay ? fullScreenPlay : () => setPaused(!paused)}
        >
          {paused && <Icon iconCode={glyphs.start} style={styles.play} />}
        </TouchableOpacity>
      )}
      {showFullScreenPlay && !controls && (
        <TouchableOpacity
          style={[styles.fullScreen, fullScreenPlayStyle]}
          hitSlop={8}
          accessibilityLabel="全屏播放"
          onPress={fullScreenPlay}
        >
          <Icon iconCode={glyphs.smallFullScreen} style={styles.fullScreenGlyph} />
        </TouchableOpacity>
      )}
      {hasDelete && (
        <TouchableOpacity
          style={styles.delete}
          hitSlop={8}
          accessibilityLabel="删除视频"
          onPress={deleteClick}
        >
          <Icon iconCode={glyphs.bin} style={styles.deleteGlyph} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const { white } = viewStyle.font.color;

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  dark: { backgroundColor: viewStyle.background.black_0_6 },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  shade: { backgroundColor: viewStyle.background.black_0_3 },
  play: { fontSize: 30, color: white },
  fullScreen: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    width: 30,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fullScreenGlyph: { fontSize: 18, color: white },
  delete: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
  },
  deleteGlyph: { fontSize: 14, color: viewStyle.font.color.red },
});
