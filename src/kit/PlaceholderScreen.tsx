import { StyleSheet, View } from 'react-native';
import { Text } from './primitives';

/** Stands behind a route whose screen is not part of this version yet. */
export function PlaceholderScreen() {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>此功能暂无实现！</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F5F5F5' },
  text: { fontSize: 16, color: '#333333' },
});
