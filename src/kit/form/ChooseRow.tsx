import { StyleSheet } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { SingleChooseText } from './items/SingleChooseText';
import { formLook } from './formLook';
import { rowLook } from './FormRow';

interface ChooseRowProps {
  label: string;
  required?: boolean;
  value?: SentText;
  placeholder?: string;
  /** Opens the choice; without it the value is fixed. */
  onPress?: () => void;
}

/** A row of a form that holds a choice. */
export const ChooseRow = ({
  label,
  required,
  value,
  placeholder = '请选择',
  onPress,
}: ChooseRowProps) => (
  <SingleChooseText
    labelText={label}
    labelTextStyle={rowLook.label}
    labelClick={onPress}
    required={required}
    value={value}
    placeholder={placeholder}
    rightCallBack={onPress}
    rightIcon={onPress ? undefined : 0}
    rightViewStyle={styles.value}
    rightIconStyle={formLook.arrow}
    style={rowLook.row}
  />
);

const styles = StyleSheet.create({ value: { marginLeft: 12 } });
