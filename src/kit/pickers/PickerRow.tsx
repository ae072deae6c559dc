import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { NotEditableMask } from '../form/NotEditableMask';
import { Icon } from '../Icon';
import { Text, TouchableOpacity } from '../primitives';

interface PickerRowProps {
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  /** What marks a required row, after its label. */
  mark?: string | false;
  text: string;
  /** Lines that the text may take. */
  lines?: number;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  editable?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

const ARROW_GLYPH = 59683;

export const FAILED_CHECK = '#D5544F';

/** A form row with a label, the chosen value and an arrow. */
export function PickerRow(props: PickerRowProps) {
  const { labelText, labelTextStyle, mark, text, textStyle, iconStyle } = props;
  return (
    <TouchableOpacity
      activeOpacity={1}
      // A browser's click passes through the mask to the row around it.
      disabled={props.disabled || props.editable === false}
      style={[styles.row, props.style]}
      onPress={props.onPress}
    >
      {!!labelText && (
        <View style={styles.label}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.labelText, labelTextStyle]}>
            {labelText}
          </Text>
          {!!mark && <Text style={styles.mark}>{mark}</Text>}
        </View>
      )}
      <Text numberOfLines={props.lines ?? 1} style={[styles.text, textStyle]}>
        {text}
      </Text>
      <Icon iconCode={ARROW_GLYPH} style={[styles.arrow, iconStyle]} />
      <NotEditableMask editable={props.editable} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  label: { flexDirection: 'row', minWidth: 80, maxWidth: 180 },
  labelText: { flexShrink: 1, fontSize: 16, color: 'rgba(0,0,0,0.6)' },
  mark: { fontSize: 16, color: FAILED_CHECK },
  text: { flex: 1, fontSize: 16, textAlign: 'right' },
  arrow: { fontSize: 20, color: 'rgba(0,0,0,0.3)' },
});
