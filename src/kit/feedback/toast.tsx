import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ToastOptions, ToastPosition } from '../../services/feedback/drawings';
import { SHORT_DURATION } from '../../services/feedback/feedback';
import { singleSlot } from '../../look/layer/overlaySlot';

const FADE = 200;

const slot = singleSlot();
let moveDown = () => {};

/** Makes room for an indicator: a toast that stands in the middle goes on at the foot of the screen. */
export const clearMiddle = (): void => moveDown();

/**
 * A toast drawn by the module itself. A newer one takes its place at once, but
 * every toast is over only after its own time: callers go on from `onHidden`.
 */
export function showToast(
  msg: string,
  { duration = SHORT_DURATION, position = 'center', onHidden }: ToastOptions = {},
): void {
  const end = () => {
    clearTimeout(timer);
    card.remove();
    onHidden?.();
  };
  const timer = setTimeout(end, duration);
  const draw = (at: ToastPosition) => (
    <Toast msg={msg} duration={duration} position={at} onPress={end} />
  );
  const card = slot.show(draw(position), undefined, { staysInFront: true });
  moveDown = () => position === 'center' && card.update(draw('bottom'));
}

interface ToastProps {
  msg: string;
  duration: number;
  position: ToastPosition;
  onPress: () => void;
}

function Toast({ msg, duration, position, onPress }: ToastProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: true });
    fade(1).start();
    const timer = setTimeout(() => fade(0).start(), duration - FADE);
    return () => clearTimeout(timer);
  }, [opacity, duration]);

  return (
    <View style={[styles.layer, styles[position]]} pointerEvents="box-none">
      <Animated.View style={[styles.card, { opacity }]}>
        <TouchableOpacity style={styles.content} onPress={onPress} accessibilityRole="alert">
          <Text style={styles.text}>{msg}</Text>
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', paddingVertical: 96 },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  card: {
    maxWidth: '72%',
    borderRadius: viewStyle.radius.card,
    backgroundColor: viewStyle.colours.notice,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.18)',
  },
  content: { paddingHorizontal: 18, paddingVertical: 12 },
  text: { fontSize: 14, lineHeight: 20, color: viewStyle.font.color.white, textAlign: 'center' },
});
