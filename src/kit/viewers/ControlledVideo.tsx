import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Size } from './naturalSize';
import { SeekBar } from './SeekBar';
import { VideoSurface } from './VideoSurface';
import type { VideoSurfaceHandle, VideoSurfaceProps } from './videoSurfaceProps';

export interface ControlledVideoHandle {
  play: () => void;
  presentFullScreen: () => void;
}

interface ControlledVideoProps extends Pick<
  VideoSurfaceProps,
  'url' | 'repeat' | 'onLoad' | 'onProgress'
> {
  ref?: Ref<ControlledVideoHandle>;
  /** The film's own size; the controls span the whole view. */
  size: Size;
  onFullScreen: () => void;
  /** Asked before each start: `answer(true)` plays, `answer(false)` stays paused. */
  onPlayBefore?: (answer: (play: boolean) => void) => void;
}

const CONTROLS_STAY = 3000;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
const clockText = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;

/** The player with controls, which leave when nothing has been touched for a while. It plays when told to. */
export function ControlledVideo({
  ref,
  url,
  repeat,
  size,
  onLoad,
  onProgress,
  onFullScreen,
  onPlayBefore,
}: ControlledVideoProps) {
  const player = useRef<VideoSurfaceHandle>(null);
  const [paused, setPaused] = useState(true);
  const [duration, setDuration] = useState(0);
  const [time, setTime] = useState(0);
  // Counts the touches; each one lets the controls stay for their time anew.
  const [touch, setTouch] = useState(1);
  const stay = () => setTouch((last) => last + 1);

  useEffect(() => {
    if (!touch) return;
    const timer = setTimeout(() => setTouch(0), CONTROLS_STAY);
    return () => clearTimeout(timer);
  }, [touch]);

  function play() {
    if (onPlayBefore) onPlayBefore((allowed) => setPaused(!allowed));
    else setPaused(false);
  }

  function press() {
    stay();
    if (paused) play();
    else setPaused(true);
  }

  useImperativeHandle(ref, () => ({
    play,
    presentFullScreen: () => player.current?.presentFullScreen(!paused),
  }));

  return (
    <View style={styles.view}>
      <View style={size}>
        <VideoSurface
          ref={player}
          url={url}
          repeat={repeat}
          paused={paused}
          resizeMode="stretch"
          onLoad={(film) => {
            setDuration(film.duration);
            onLoad?.(film);
          }}
          onProgress={(seconds) => {
            setTime(seconds);
            onProgress?.(seconds);
          }}
          onSeek={setTime}
          onEnd={() => {
            if (repeat) return;
            setPaused(true);
            player.current?.seek(0);
          }}
        />
      </View>
      <Pressable
        style={StyleSheet.absoluteFill}
        accessibilityLabel={touch ? '隐藏播放控件' : '显示播放控件'}
        onPress={() => (touch ? setTouch(0) : stay())}
      />
      {paused && (
        <View style={styles.middle} pointerEvents="box-none">
          <TouchableOpacity
            onPress={press}
            accessibilityRole="button"
            accessibilityLabel="开始播放"
          >
            <Icon iconCode={glyphs.start} style={styles.start} />
          </TouchableOpacity>
        </View>
      )}
      {touch > 0 && (
        <View style={styles.bar}>
          <TouchableOpacity
            style={styles.button}
            accessibilityRole="button"
            accessibilityLabel={paused ? '播放' : '暂停'}
            onPress={press}
          >
            <Icon iconCode={paused ? glyphs.play : glyphs.pause} style={styles.glyph} />
          </TouchableOpacity>
          <Text style={styles.time}>{clockText(time)}</Text>
          <SeekBar
            style={styles.seek}
            duration={duration}
            time={time}
            onTouch={stay}
            onSeek={(seconds) => {
              stay();
              player.current?.seek(seconds);
            }}
          />
          <Text style={styles.time}>{clockText(duration)}</Text>
          <TouchableOpacity
            style={styles.button}
            accessibilityRole="button"
            accessibilityLabel="全屏"
            onPress={onFullScreen}
          >
            <Icon iconCode={glyphs.fullScreen} style={styles.glyph} />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

const { white } = viewStyle.font.color;

const styles = StyleSheet.create({
  view: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  start: {
    fontSize: 48,
    color: white,
    textShadowColor: viewStyle.background.black_0_4,
    textShadowRadius: 6,
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: viewStyle.background.black_0_4,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontSize: 22, color: white },
  time: { fontSize: 12, color: white, fontVariant: ['tabular-nums'] },
  seek: { flex: 1, height: 44, marginHorizontal: 6 },
});
