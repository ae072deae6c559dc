import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { viewStyle } from '../../look/viewStyle';
import { SingleChooseText } from './items/SingleChooseText';

interface ChooseRowProps {
  label: string;
  required?: boolean;
  value?: SentText;
  placeholder?: string;
  /** Opens the choice; without it the value is fixed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of a form that holds a choice. */
export const ChooseRow = ({
  label,
  required,
  value,
  placeholder = '请选择',
  onPress,
  style,
}: ChooseRowProps) => (
  <SingleChooseText
    labelText={label}
    labelClick={onPress}
    required={required}
    value={value}
    placeholder={placeholder}
    rightCallBack={onPress}
    rightIcon={onPress ? undefined : 0}
    rightViewStyle={styles.value}
    style={style}
  />
);

const styles = StyleSheet.create({ value: { marginLeft: viewStyle.space.edge } });
