import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ChoiceMark } from '../../../kit/ChoiceMark';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

interface CheckMarkProps {
  label: string;
  /** Drawn after the mark. */
  text?: string;
  isChosen: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A round mark that says whether something is chosen. */
export const CheckMark = ({ label, text, isChosen, style, onPress }: CheckMarkProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    accessibilityState={{ checked: isChosen }}
    style={[styles.box, style]}
    onPress={onPress}
  >
    <ChoiceMark isOn={isChosen} style={styles.mark} />
    {!!text && <Text style={styles.text}>{text}</Text>}
  </TouchableOpacity>
);

const { font, space } = viewStyle;

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  mark: { color: font.color.c999 },
  text: { fontSize: 14, color: font.color.white },
});
