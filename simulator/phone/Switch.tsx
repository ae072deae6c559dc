import type { SwitchProps } from 'react-native';
import { Switch as WebSwitch } from 'react-native-web';

/** A phone's thumb has one colour, the browser's another one while it is on. */
export function Switch({ style, ...props }: SwitchProps) {
  const colors = { activeThumbColor: props.thumbColor };
  return <WebSwitch {...props} {...colors} style={[{ width: 46, height: 26 }, style]} />;
}
