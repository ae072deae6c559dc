import Slider from '@react-native-community/slider';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';

interface SeekBarProps {
  /** Seconds. */
  duration: number;
  time: number;
  onSeek: (seconds: number) => void;
  onTouch?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows where a film is, and moves it when the thumb is let go. */
export function SeekBar({ duration, time, onSeek, onTouch, style }: SeekBarProps) {
  // While a finger holds the thumb, the film's own progress must not pull it back.
  const [held, setHeld] = useState<number>();
  return (
    <Slider
      style={style}
      accessibilityLabel="播放进度"
      minimumValue={0}
      maximumValue={duration || 1}
      step={0.1}
      value={held ?? time}
      minimumTrackTintColor={viewStyle.font.color.white}
      maximumTrackTintColor={viewStyle.colours.seekBarAhead}
      thumbTintColor={viewStyle.font.color.white}
      onSlidingStart={(seconds) => {
        setHeld(seconds);
        onTouch?.();
      }}
      onSlidingComplete={(seconds) => {
        setHeld(undefined);
        onSeek(seconds);
      }}
    />
  );
}
