import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { viewStyle } from '../../look/viewStyle';

interface CodeButtonProps {
  /** Seconds until the next code; 0 when one can be sent. */
  countdown: number;
  onPress: () => void;
}

/** Asks for an SMS code, then counts down to the next one. */
export const CodeButton = ({ countdown, onPress }: CodeButtonProps) => (
  <Button
    title={countdown ? `${countdown}s` : '获取验证码'}
    outlined
    color={countdown ? viewStyle.grey.hint : undefined}
    style={styles.button}
    onPress={onPress}
  />
);

// As wide while it counts.
const styles = StyleSheet.create({ button: { width: 96, marginLeft: viewStyle.space.gap } });
