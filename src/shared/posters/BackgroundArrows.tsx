/*
 * Lays up to two arrow buttons over the left and right edges of its parent to step through
 * backgrounds. It keeps no index of its own: a touch passes the neighbouring index to onChange,
 * and the arrows move on only when the parent hands back the new one. At either end the arrow that
 * would leave the range isn't drawn, so a single background has none.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Image, TouchableOpacity } from '../../look/primitives';
import { settings } from '../../config/settings';

interface BackgroundArrowsProps {
  index: number;
  count: number;
  onChange: (index: number) => void;
}

const pictures = `${settings.hosts.objectStore}/quelocloud/img/dayPhoto`;

/** Lead to the backgrounds before and after the shown one. */
export function BackgroundArrows({ index, count, onChange }: BackgroundArrowsProps) {
  // Read from the window on each render, so a rotation moves both arrows. A height of 800 gives
  // 300.
  const top = (useWindowDimensions().height - 200) / 2;
  return (
    <>
      {index > 0 && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="上一张"
          style={[styles.arrow, styles.left, { top }]}
          onPress={() => onChange(index - 1)}
        >
          <Image source={{ uri: `${pictures}/left.png` }} style={styles.picture} />
        </TouchableOpacity>
      )}
      {index < count - 1 && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="下一张"
          style={[styles.arrow, styles.right, { top }]}
          onPress={() => onChange(index + 1)}
        >
          <Image source={{ uri: `${pictures}/right.png` }} style={styles.picture} />
        </TouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute' },
  left: { left: 0 },
  right: { right: 0 },
  picture: { width: 56, height: 56 },
});
