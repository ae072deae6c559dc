import type { Ref } from 'react';
import type { Size } from './naturalSize';

export interface VideoSurfaceHandle {
  seek: (seconds: number) => void;
  /** The player's own page, on which the film begins at once where it `plays`. */
  presentFullScreen: (plays: boolean) => void;
}

export interface VideoSurfaceProps {
  ref?: Ref<VideoSurfaceHandle>;
  /** Without one nothing plays. */
  url?: string | null;
  /** Picture shown before the video starts. */
  poster?: string;
  paused: boolean;
  rate?: number;
  volume?: number;
  muted?: boolean;
  repeat?: boolean;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Duration in seconds, and the size of the film in pixels. */
  onLoad?: (film: Size & { duration: number }) => void;
  onProgress?: (seconds: number) => void;
  onSeek?: (seconds: number) => void;
  onEnd?: () => void;
}
