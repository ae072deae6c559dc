/*
 * Draws a round button at the lower right that only reports taps; the parent decides what follows.
 */
import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** Floats over the board. */
export const AddScheduleButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="添加档期"
    style={styles.button}
    onPress={onPress}
  >
    <Text style={styles.text}>{'添加\n档期'}</Text>
  </TouchableOpacity>
);

const { space, font, bottomSafeHeight } = viewStyle;
/**
 * Width, height and radius all derive from this: half of 52 is 26, which makes the square a
 * circle. The distance from the bottom includes the phone's safe area, so the button stays above
 * it.
 */
const SIZE = 52;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: space.edge,
    bottom: space.wide + bottomSafeHeight,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: font.color.main,
    // An `elevation` would lift it above open filters.
    boxShadow: '3px 3px 2px rgba(0, 0, 0, 0.3)',
  },
  text: { fontSize: 13, lineHeight: 17, textAlign: 'center', color: font.color.white },
});
