/*
 * Fills the space its parent gives it with one centred line of text, and takes no props and keeps
 * no state.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

export function EmptyPageHint() {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>此功能暂无实现！</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 20, color: viewStyle.font.color.black },
});
