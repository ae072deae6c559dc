import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';

interface FilterFooterProps {
  onReset: () => void;
  onStart: () => void;
}

export const FilterFooter = ({ onReset, onStart }: FilterFooterProps) => (
  <View style={styles.bar}>
    <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onReset}>
      <Text style={styles.reset}>重置</Text>
    </TouchableOpacity>
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.button, styles.filled]}
      onPress={onStart}
    >
      <Text style={styles.start}>开始筛选家政员</Text>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 8 + viewStyle.bottomSafeHeight,
    backgroundColor: '#FFFFFF',
  },
  button: {
    flex: 1,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: viewStyle.border.color.main,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { flex: 2.5, backgroundColor: viewStyle.background.main },
  reset: { fontSize: 16, color: viewStyle.font.color.main },
  start: { fontSize: 16, fontWeight: '500', color: '#FFFFFF' },
});
