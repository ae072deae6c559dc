import { useEffect, useImperativeHandle, useRef } from 'react';
import { useInFront } from '../../look/layer/useInFront';
import type { VideoSurfaceProps } from './videoSurfaceProps';

const FIT = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** The browser's video player. A browser may refuse to play before the first tap on the page. */
const start = (video: HTMLVideoElement) => video.play().catch(() => {});

/** As on a phone, without any controls until it fills the screen, and at rest while another screen is in front. */
export function VideoSurface({
  ref,
  url,
  poster,
  paused: isAskedToRest,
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
  const element = useRef<HTMLVideoElement>(null);
  const isInFront = useInFront();
  const paused = isAskedToRest || !isInFront;
  const isPaused = useRef(paused);
  // A film that starts over seeks by itself, which phones do not report.
  const asked = useRef<number>(undefined);
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      asked.current = seconds;
      element.current!.currentTime = seconds;
    },
    presentFullScreen(plays) {
      const video = element.current!;
      video.onfullscreenchange = () => {
        video.controls = document.fullscreenElement === video;
        if (!video.controls && isPaused.current) video.pause();
      };
      video.requestFullscreen().then(
        () => void (plays && start(video)),
        () => {},
      );
    },
  }));
  useEffect(() => {
    isPaused.current = paused;
    if (paused) element.current!.pause();
    else start(element.current!);
  }, [paused, url]);
  useEffect(() => {
    Object.assign(element.current!, { volume, playbackRate: rate });
  }, [volume, rate]);
  return (
    <video
      ref={element}
      src={url || undefined}
      poster={poster}
      muted={muted}
      loop={repeat}
      playsInline
      preload="metadata"
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: FIT[resizeMode],
      }}
      onLoadedMetadata={({ currentTarget: film }) =>
        onLoad?.({ duration: film.duration, width: film.videoWidth, height: film.videoHeight })
      }
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
      onSeeked={() => {
        if (asked.current !== undefined) onSeek?.(asked.current);
        asked.current = undefined;
      }}
      onEnded={onEnd}
    />
  );
}
