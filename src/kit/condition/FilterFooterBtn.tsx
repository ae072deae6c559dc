import { StyleSheet, View } from 'react-native';
import { INSET } from '../form/formLook';
import { Text, TouchableOpacity } from '../primitives';
import { viewStyle } from '../theme/viewStyle';

export interface FilterFooterBtnProps {
  clearSelect: () => void;
  startFilter: () => void;
}

/** The bottom bar of filter screens. */
export function FilterFooterBtn({ clearSelect, startFilter }: FilterFooterBtnProps) {
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.button, styles.reset]}
        onPress={() => clearSelect()}
      >
        <Text style={[styles.text, styles.resetText]}>重置</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.button, styles.confirm]}
        onPress={() => startFilter()}
      >
        <Text style={styles.text}>确定</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 13,
    paddingTop: 8,
    paddingHorizontal: INSET,
    paddingBottom: 8 + viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
  button: { alignItems: 'center', justifyContent: 'center', height: 44, borderRadius: 22 },
  reset: { width: 96, borderWidth: 1, borderColor: viewStyle.border.color.main },
  confirm: { flex: 1, backgroundColor: viewStyle.background.main },
  text: { fontSize: 16, fontWeight: '600', color: viewStyle.font.color.white },
  resetText: { color: viewStyle.font.color.main },
});
