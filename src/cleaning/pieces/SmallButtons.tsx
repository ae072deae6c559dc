import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Button } from '../../kit/buttons/Button';

interface SmallButtonProps {
  btnText?: string;
  onPress?: () => void;
  boxStyle?: StyleProp<ViewStyle>;
  /** Its colour counts. */
  textStyle?: StyleProp<TextStyle>;
}

const colorOf = (style: StyleProp<TextStyle>) =>
  StyleSheet.flatten(style)?.color as string | undefined;

export const BlueBtns = ({
  btnText = '余额充值',
  onPress,
  boxStyle,
  textStyle,
}: SmallButtonProps) => (
  <Button title={btnText} color={colorOf(textStyle)} style={boxStyle} onPress={onPress} />
);

export const WhiteBtns = ({ btnText = '', onPress, boxStyle, textStyle }: SmallButtonProps) => (
  <Button outlined title={btnText} color={colorOf(textStyle)} style={boxStyle} onPress={onPress} />
);
