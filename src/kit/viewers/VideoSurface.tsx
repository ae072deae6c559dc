import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeVideo, { type VideoRef } from 'react-native-video';
import { useInFront } from '../../look/layer/useInFront';
import type { VideoSurfaceProps } from './videoSurfaceProps';

/** The platform's video player without any controls. It rests while another screen is in front. */
export function VideoSurface({
  ref,
  url,
  poster,
  paused,
  rate = 1,
  volume = 1,
  muted = false,
  repeat = false,
  resizeMode = 'contain',
  onLoad,
  onProgress,
  onSeek,
  onEnd,
}: VideoSurfaceProps) {
  const player = useRef<VideoRef>(null);
  const isInFront = useInFront();
  useImperativeHandle(ref, () => ({
    seek: (seconds) => player.current?.seek(seconds),
    presentFullScreen: () => player.current?.presentFullscreenPlayer(),
  }));
  return (
    <NativeVideo
      ref={player}
      source={url ? { uri: url } : undefined}
      poster={poster ? { source: { uri: poster }, resizeMode: 'cover' } : undefined}
      style={StyleSheet.absoluteFill}
      paused={paused || !isInFront}
      rate={rate}
      volume={volume}
      muted={muted}
      repeat={repeat}
      resizeMode={resizeMode}
      controls={false}
      playInBackground={false}
      playWhenInactive={false}
      ignoreSilentSwitch="ignore"
      progressUpdateInterval={250}
      onLoad={({ duration, naturalSize: { width, height } }) =>
        onLoad?.({ duration, width, height })
      }
      onProgress={({ currentTime }) => onProgress?.(currentTime)}
      onSeek={({ seekTime }) => onSeek?.(seekTime)}
      onEnd={onEnd}
    />
  );
}
