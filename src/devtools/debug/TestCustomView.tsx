/*
 * Drives the wave view without a microphone: a timer stores a new random volume ten times a
 * second, and each new value re-renders the wave across the full window width.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { useIdleHeader } from '../useIdleHeader';
import { VoiceWaveView } from './VoiceWaveView';

/** Feeds the wave a voice that is only noise. */
export function TestCustomView({ navigation }: ScreenProps<'TestCustomView'>) {
  useIdleHeader(navigation);
  const { width } = useWindowDimensions();
  const [volume, setVolume] = useState(0);
  useEffect(() => {
    // Math.random is below 1, so the volume stays from 0 up to, but not including, 0.5.
    const timer = setInterval(() => setVolume(0.5 * Math.random()), 100);
    // Without this the interval would go on setting state after the screen is left.
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.page}>
      <VoiceWaveView volume={volume} waveHeight={100} waveWidth={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
});
