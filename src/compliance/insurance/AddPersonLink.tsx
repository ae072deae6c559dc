import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface AddPersonLinkProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Under a list of people: adds another one. */
export const AddPersonLink = ({ text, disabled = false, onPress }: AddPersonLinkProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ disabled }}
    disabled={disabled}
    style={[styles.link, disabled && styles.veiled]}
    onPress={onPress}
  >
    <Icon iconCode={glyphs.circledPlus} style={styles.text} />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: 4, height: 44 },
  veiled: { opacity: 0.4 },
  text: { ...viewStyle.text.row, color: viewStyle.font.color.main },
});
