import { StyleSheet, View } from 'react-native';
import { Pressable } from '../primitives';
import { showOverlay } from './overlay';

const cover = <View testID="sending" style={StyleSheet.absoluteFill} />;

/**
 * Nothing on the screen can be touched until the operation that it gives back is
 * called. Apart from the loading indicator, which any toast takes away.
 */
export const keepTouches = (): (() => void) => showOverlay(cover).remove;

/** The same, but a tap ends it, and does `onTap`. */
export function keepTouchesUntilTap(onTap: () => void): () => void {
  const press = () => {
    layer.remove();
    onTap();
  };
  const layer = showOverlay(
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="继续操作"
      style={StyleSheet.absoluteFill}
      onPress={press}
    />,
  );
  return layer.remove;
}
