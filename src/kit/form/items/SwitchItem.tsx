/*
 * Draws a form row with a label and a switch that shows the owner's value. A flip only calls
 * `onSelect`; the owner has to pass the new `value` back, or the switch returns to the old one.
 */
import {
  StyleSheet,
  Switch,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import { useFormItem, type FormItemProps } from '../formItem';
import { FormLabel, formLook } from '../formLook';
import { NotEditableMask } from '../NotEditableMask';

export interface SwitchItemProps extends FormItemProps {
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  value?: boolean | null;
  onSelect: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Used for the track and for iOS's own background, so that a switch that is off has one colour
 * throughout.
 */
const OFF = viewStyle.font.color.cccc;

/** A form row with a switch. */
export function SwitchItem({
  labelText,
  labelTextStyle,
  require,
  value,
  onSelect,
  style,
  editable,
  getFormRef,
}: SwitchItemProps) {
  // null and undefined count as off, for the switch as well as for the form, which thus gets a
  // boolean.
  const isOn = value ?? false;
  useFormItem(getFormRef, isOn);
  return (
    <View style={[formLook.row, styles.row, style]}>
      <FormLabel
        text={labelText}
        textStyle={[styles.label, labelTextStyle]}
        mark={require && ' *'}
        style={formLook.labelRoom}
      />
      <Switch
        accessibilityLabel={labelText}
        value={isOn}
        onValueChange={onSelect}
        trackColor={{ false: OFF, true: viewStyle.font.color.main }}
        thumbColor={viewStyle.font.color.white}
        ios_backgroundColor={OFF}
      />
      <NotEditableMask editable={editable} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  label: { color: viewStyle.background.black_0_6 },
});
