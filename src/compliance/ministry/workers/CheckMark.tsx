import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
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
    <Icon
      iconCode={isChosen ? glyphs.tickedCircle : glyphs.circle}
      style={[styles.mark, isChosen && styles.chosen]}
    />
    {!!text && <Text style={styles.text}>{text}</Text>}
  </TouchableOpacity>
);

const { font, space } = viewStyle;

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  mark: { fontSize: 20, color: font.color.c999 },
  chosen: { color: font.color.main },
  text: { fontSize: 14, color: font.color.white },
});
