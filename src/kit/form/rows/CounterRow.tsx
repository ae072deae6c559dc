import { StyleSheet, View } from 'react-native';
import { InlineAddSubtractChooseBtn } from '../../buttons/InlineAddSubtractChooseBtn';
import type { CountProps } from '../../buttons/useCount';
import { FormLabel, formLook } from '../formLook';

interface CounterRowProps extends Pick<CountProps, 'value' | 'min' | 'max'> {
  label: string;
  required?: boolean;
  /** Lets the number be typed. */
  isTyped?: boolean;
  onChange: (count: number) => void;
}

/** A row that counts, from 1 on without another `min`. It begins at its `value`, and anew with another `key`. */
export const CounterRow = ({ label, required, isTyped, onChange, ...counter }: CounterRowProps) => (
  <View style={[formLook.row, styles.row]}>
    <FormLabel text={label} mark={required && '*'} style={formLook.labelRoom} />
    <InlineAddSubtractChooseBtn
      label={label}
      needInput={isTyped}
      chooseValue={onChange}
      {...counter}
    />
  </View>
);

const styles = StyleSheet.create({ row: { justifyContent: 'space-between' } });
