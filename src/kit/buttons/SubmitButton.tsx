import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../primitives';
import { viewStyle } from '../theme/viewStyle';

interface SubmitButtonProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  disabledStyle?: { button: ViewStyle; text: TextStyle };
}

/** The one wide button under a form. */
export function SubmitButton({
  title,
  disabled = false,
  onPress,
  style,
  disabledStyle = pale,
}: SubmitButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      style={[styles.button, style, disabled && disabledStyle.button]}
      onPress={onPress}
    >
      <Text style={[styles.text, disabled && disabledStyle.text]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderRadius: 24,
    backgroundColor: viewStyle.background.main,
  },
  text: { fontSize: 17, fontWeight: '600', color: '#FFFFFF' },
});

const pale = StyleSheet.create({
  button: { backgroundColor: 'rgba(50,113,246,0.3)' },
  text: {},
});
