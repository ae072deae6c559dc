import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';

interface CodeButtonProps {
  /** Seconds until the next code; 0 when one can be sent. */
  countdown: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Asks for an SMS code, then counts down to the next one. */
export function CodeButton({ countdown, onPress, style }: CodeButtonProps) {
  const color = countdown ? '#CCCCCC' : viewStyle.font.color.main;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.button, { borderColor: color }, style]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color }]}>{countdown ? `${countdown}s` : '获取验证码'}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 92,
    height: 32,
    marginLeft: 8,
    borderWidth: 1,
    borderRadius: 16,
  },
  text: { fontSize: 13 },
});
