/*
 * Puts a labelled switch into a form. The owner holds the state: `value` comes in, a touch goes
 * out through `onSelect`, and nothing is kept here. `useFormItem` answers the form with that same
 * value.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { useFormItem, type FormItemProps } from './formItem';
import { NotEditableMask } from './NotEditableMask';
import { SwitchRow } from '../../kit/form/rows/SwitchRow';

export interface SwitchItemProps extends FormItemProps {
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  value?: boolean | null;
  onSelect: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** `SwitchRow` as an item of a `Form`. */
export function SwitchItem({
  labelText = '',
  labelTextStyle,
  require,
  value,
  onSelect,
  style,
  editable,
  getFormRef,
}: SwitchItemProps) {
  // The form gets a boolean even before the owner has chosen: null and undefined answer "data"
  // with false, while the row still receives the raw value.
  useFormItem(getFormRef, value ?? false);
  return (
    <View>
      <SwitchRow
        label={labelText}
        required={require}
        value={value}
        onChange={onSelect}
        looks={{ row: style, label: [{ color: viewStyle.background.black_0_6 }, labelTextStyle] }}
      />
      <NotEditableMask editable={editable} />
    </View>
  );
}
