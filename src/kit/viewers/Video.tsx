import { useRef, useState } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Pressable, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { SeekBar } from './SeekBar';
import { VideoSurface } from './VideoSurface';
import type { VideoSurfaceHandle, VideoSurfaceProps } from './videoSurfaceProps';

export interface VideoProps extends Pick<
  VideoSurfaceProps,
  'url' | 'poster' | 'rate' | 'volume' | 'muted' | 'resizeMode' | 'repeat'
> {
  /** Paused at first show. */
  paused?: boolean;
  /** Offer full-screen playing; on iOS unless told otherwise. */
  fullscreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface GlyphButtonProps {
  label: string;
  iconCode: Glyph;
  size: number;
  onPress: () => void;
}

function GlyphButton({ label, iconCode, size, onPress }: GlyphButtonProps) {
  return (
    <TouchableOpacity onPress={onPress} accessibilityRole="button" accessibilityLabel={label}>
      <Icon
        iconCode={iconCode}
        style={{ fontSize: size, lineHeight: size, color: viewStyle.font.color.white }}
      />
    </TouchableOpacity>
  );
}

/** An inline film with buttons of its own, all sized after the view, for tiles. Screens take `VideoPlayer`. */
export function Video({
  paused = true,
  fullscreen = Platform.OS === 'ios',
  style,
  repeat,
  ...film
}: VideoProps) {
  const player = useRef<VideoSurfaceHandle>(null);
  const [playing, setPlaying] = useState(!paused);
  const [width, setWidth] = useState(100);
  const [duration, setDuration] = useState(0);
  const [time, setTime] = useState(0);
  const pause = () => setPlaying(false);

  return (
    <View
      style={[styles.view, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <VideoSurface
        {...film}
        ref={player}
        repeat={repeat}
        paused={!playing}
        onLoad={(loaded) => setDuration(loaded.duration)}
        onProgress={setTime}
        onSeek={(seconds) => {
          setTime(seconds);
          if (seconds === 0) pause();
        }}
        // A film that repeats goes on by itself.
        onEnd={() => !repeat && player.current?.seek(0)}
      />
      {playing ? (
        <>
          <Pressable style={styles.cover} onPress={pause} accessibilityLabel="暂停播放" />
          <View style={[styles.bar, { height: width * 0.25, paddingHorizontal: width * 0.05 }]}>
            <GlyphButton label="暂停" iconCode={glyphs.pause} size={width * 0.15} onPress={pause} />
            <SeekBar
              style={styles.seek}
              duration={duration}
              time={time}
              onSeek={(seconds) => player.current?.seek(seconds)}
            />
            {fullscreen && (
              <GlyphButton
                label="全屏"
                iconCode={glyphs.fullScreen}
                size={width * 0.15}
                onPress={() => {
                  pause();
                  player.current?.presentFullScreen(true);
                }}
              />
            )}
          </View>
        </>
      ) : (
        <View style={[styles.cover, styles.center]}>
          <GlyphButton
            label="播放"
            iconCode={glyphs.play}
            size={width / 2}
            onPress={() => setPlaying(true)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { backgroundColor: viewStyle.font.color.black, overflow: 'hidden' },
  cover: StyleSheet.absoluteFill,
  center: { alignItems: 'center', justifyContent: 'center' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  seek: { flex: 1, height: '100%' },
});
