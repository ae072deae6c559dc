import { useNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { goBack, type Navigation } from '../services/navigation';
import { Text, TouchableOpacity } from './primitives';
import { viewStyle } from './theme/viewStyle';

/** Stands behind a route whose screen is not part of this version yet. */
export function PlaceholderScreen({ navigation }: { navigation: Navigation }) {
  // Some routes leave the header to their screen, and an iPhone has no back key.
  const canGoBack = useNavigationState(({ type, index }) => type === 'stack' && index > 0);
  return (
    <View style={styles.page}>
      <Text style={styles.text}>此功能暂无实现！</Text>
      {canGoBack && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.back}
          onPress={() => goBack(navigation)}
        >
          <Text style={styles.backText}>返回</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const { main, c333 } = viewStyle.font.color;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.grey.page,
  },
  text: { fontSize: 16, color: c333 },
  back: {
    marginTop: 20,
    paddingVertical: 8,
    paddingHorizontal: 28,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: main,
  },
  backText: { fontSize: 14, color: main },
});
