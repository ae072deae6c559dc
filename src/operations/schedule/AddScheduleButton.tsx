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

const { space, style, font, background, bottomSafeHeight } = viewStyle;
const SIZE = 52;

const styles = StyleSheet.create({
  button: {
    ...StyleSheet.flatten(style.shadow),
    position: 'absolute',
    right: space.edge,
    bottom: space.wide + bottomSafeHeight,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: background.main,
  },
  text: { fontSize: 13, lineHeight: 17, textAlign: 'center', color: font.color.white },
});
