import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';

/** Texts and colours of what folds and unfolds a view. */
export interface ExpansionConfig {
  openText?: string;
  closeText?: string;
  textColor?: string;
  arrowColor?: string;
}

interface FoldLabelProps extends ExpansionConfig {
  isOpen: boolean;
  arrowSize?: number;
}

interface FoldToggleProps extends FoldLabelProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function FoldLabel({ isOpen, arrowSize = 14, ...config }: FoldLabelProps) {
  const { openText = '展开更多', closeText = '收起', textColor, arrowColor } = config;
  return (
    <>
      <Text style={[styles.text, { color: textColor }]}>{isOpen ? closeText : openText}</Text>
      <Icon
        iconCode={isOpen ? glyphs.fold : glyphs.unfold}
        style={{ fontSize: arrowSize, color: arrowColor }}
      />
    </>
  );
}

export function FoldToggle({ onPress, style, ...label }: FoldToggleProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ expanded: label.isOpen }}
      hitSlop={12}
      style={[styles.toggle, style]}
      onPress={onPress}
    >
      <FoldLabel {...label} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  text: { fontSize: 12 },
});
