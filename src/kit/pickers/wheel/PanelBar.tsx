import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';

interface PanelBarProps {
  cancelText?: string;
  cancelStyle?: StyleProp<TextStyle>;
  onCancel?: () => void;
  confirmText: string;
  confirmStyle?: StyleProp<TextStyle>;
  onConfirm: () => void;
  /** Laid over both buttons. */
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The title, or what stands in its place. */
  children?: ReactNode;
}

/** The bar above the wheels: cancel, title, confirm. */
export function PanelBar(props: PanelBarProps) {
  const { cancelText, cancelStyle, onCancel, buttonStyle, style, children } = props;
  const { confirmText, confirmStyle, onConfirm } = props;
  return (
    <View style={[styles.bar, style]}>
      {cancelText ? (
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.button, buttonStyle]}
          onPress={onCancel}
        >
          <Text style={cancelStyle}>{cancelText}</Text>
        </TouchableOpacity>
      ) : (
        <View style={[styles.button, styles.noButton]} />
      )}
      <View style={styles.middle}>{children}</View>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.button, buttonStyle]}
        onPress={onConfirm}
      >
        <Text style={confirmStyle}>{confirmText}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { pointerEvents: 'box-none', height: 44, flexDirection: 'row' },
  button: { minWidth: 56, paddingHorizontal: 12, justifyContent: 'center' },
  noButton: { pointerEvents: 'none' },
  middle: {
    pointerEvents: 'box-none',
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
