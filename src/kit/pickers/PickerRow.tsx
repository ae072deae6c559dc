import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FormLabel, formLook } from '../form/formLook';
import { NotEditableMask } from '../form/NotEditableMask';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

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

/** A form row with a label, the chosen value and an arrow. */
export function PickerRow(props: PickerRowProps) {
  const { labelText, labelTextStyle, mark, text, textStyle, iconStyle } = props;
  return (
    <TouchableOpacity
      activeOpacity={1}
      // A browser's click passes through the mask to the row around it.
      disabled={props.disabled || props.editable === false}
      style={[formLook.row, props.style]}
      onPress={props.onPress}
    >
      {!!labelText && (
        <FormLabel
          text={labelText}
          mark={mark}
          style={formLook.labelRoom}
          textStyle={[styles.label, labelTextStyle]}
        />
      )}
      <Text numberOfLines={props.lines ?? 1} style={[styles.text, textStyle]}>
        {text}
      </Text>
      <Icon iconCode={glyphs.arrow} style={[formLook.arrow, iconStyle]} />
      <NotEditableMask editable={props.editable} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  label: { color: viewStyle.background.black_0_6 },
  text: { flex: 1, fontSize: 16, textAlign: 'right' },
});
