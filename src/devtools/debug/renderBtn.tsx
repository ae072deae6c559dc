/*
 * Builds a pressable row 50 high from a title and a callback; it is a plain function returning an
 * element and holds no state, and a title too long for one line is cut short.
 */
import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** A row that does what its title says. */
export const renderBtn = (title: string, onPress: () => void) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <Text numberOfLines={1} style={viewStyle.text.body}>
      {title}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    height: 50,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: viewStyle.background.default,
    backgroundColor: viewStyle.background.white,
  },
});
