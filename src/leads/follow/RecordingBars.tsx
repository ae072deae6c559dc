/*
 * Draws seven bars that swing for as long as the component is mounted. One animated value runs
 * from 0 to 1 and back in 840 ms, and each bar maps it to its own vertical scale, so the bars keep
 * step without timers of their own.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';

const BARS = 7;
const BEAT = 420;

/** Moves while the phone listens. */
export function RecordingBars() {
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const step = (toValue: number) =>
      Animated.timing(beat, { toValue, duration: BEAT, useNativeDriver: true });
    const beating = Animated.loop(Animated.sequence([step(1), step(0)]));
    beating.start();
    return () => beating.stop();
  }, [beat]);
  return (
    <View accessibilityLabel="正在录音" style={styles.bars}>
      {Array.from({ length: BARS }, (_, index) => {
        // Neighbours move against each other: at beat 0 the first bar is 0.35 × 36 = 12.6 high and
        // the second 36, at beat 1 the reverse.
        const outputRange = index % 2 ? [1, 0.35] : [0.35, 1];
        const scaleY = beat.interpolate({ inputRange: [0, 1], outputRange });
        return <Animated.View key={index} style={[styles.bar, { transform: [{ scaleY }] }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'center', gap: 5, width: 65, height: 42 },
  bar: { flex: 1, height: 36, borderRadius: 2, backgroundColor: viewStyle.font.color.main },
});
