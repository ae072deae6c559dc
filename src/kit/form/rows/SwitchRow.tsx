import {
  StyleSheet,
  Switch,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import { FormLabel, formLook } from '../formLook';

interface SwitchRowProps {
  label: string;
  required?: boolean;
  value?: boolean | null;
  onChange: (isOn: boolean) => void;
  looks?: { row?: StyleProp<ViewStyle>; label?: StyleProp<TextStyle> };
}

const OFF = viewStyle.font.color.cccc;

/** A row that is on or off. */
export const SwitchRow = ({ label, required, value, onChange, looks = {} }: SwitchRowProps) => (
  <View style={[formLook.row, styles.row, looks.row]}>
    <FormLabel
      text={label}
      mark={required && '*'}
      style={formLook.labelRoom}
      textStyle={looks.label}
    />
    <Switch
      accessibilityLabel={label}
      value={value ?? false}
      onValueChange={onChange}
      trackColor={{ false: OFF, true: viewStyle.font.color.main }}
      thumbColor={viewStyle.font.color.white}
      ios_backgroundColor={OFF}
      // An iPhone's has its own place at the row's top.
      style={styles.switch}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  switch: { alignSelf: 'center' },
});
