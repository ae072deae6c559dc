import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text, TextInput } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useFormItem, type FormItemProps } from '../formItem';
import { FormLabel, formLook, hintSize } from '../formLook';
import { NotEditableMask } from '../NotEditableMask';
import { useFollowedState } from '../useFollowedState';
import { cutText, groupNumber, type InputType } from './inputText';

type BoxProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'keyboardType'
  | 'maxLength'
  | 'secureTextEntry'
  | 'autoFocus'
  | 'returnKeyType'
  | 'onBlur'
  | 'onFocus'
>;

export interface TextInputItemProps extends FormItemProps, BoxProps {
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<ViewStyle>;
  /** Drawn right after the label. */
  labelCustomIcon?: ReactNode;
  /** Shown as text; 0 and false show an empty box. */
  value?: unknown;
  /** Groups the digits of a number with blanks. What is reported holds those shown before. */
  inputType?: InputType;
  /** Shows a long text whole: the row grows with it. Still one paragraph, without line breaks of its own. */
  grows?: boolean;
  unit?: string;
  unitStyle?: StyleProp<TextStyle>;
  rightIconRender?: ReactNode;
  /** What counts of a typed text, before `maxLength` cuts it: a pasted number keeps its end. */
  accept?: (typed: string) => string;
  onTextChange?: (text: string) => void;
  onSubmitEditing?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** These keyboards have no words to compose, so the box itself can refuse what is too long. */
const NUMBER_KEYBOARDS = ['numeric', 'phone-pad', 'number-pad'];

/** A form row with a label and a box for one line of text. */
export function TextInputItem({
  labelText,
  labelTextStyle,
  labelStyle,
  labelCustomIcon,
  require,
  value,
  inputType,
  grows = false,
  unit,
  unitStyle,
  rightIconRender,
  onTextChange,
  onSubmitEditing,
  editable,
  style,
  valueStyle,
  getFormRef,
  property: _property,
  placeholder = '请输入',
  placeholderTextColor = viewStyle.font.color.cccc,
  maxLength,
  accept,
  ...box
}: TextInputItemProps) {
  const given = value ? String(value) : '';
  const [shown, setShown] = useFollowedState(given, () => groupNumber(given, inputType));
  useFormItem(getFormRef, shown);
  const isCutByBox = !accept && NUMBER_KEYBOARDS.includes(box.keyboardType ?? '');

  function change(typed: string) {
    const text = isCutByBox ? typed : cutText(accept ? accept(typed) : typed, maxLength);
    setShown(groupNumber(text, inputType));
    onTextChange?.(text);
  }

  return (
    <View style={[formLook.row, grows && styles.growingRow, style]}>
      {(!!labelText || !!labelCustomIcon) && (
        <FormLabel
          text={labelText}
          textStyle={labelTextStyle}
          mark={require && '*'}
          style={[styles.label, labelStyle]}
        >
          {labelCustomIcon}
        </FormLabel>
      )}
      <TextInput
        {...box}
        accessibilityLabel={labelText}
        value={shown}
        onChangeText={change}
        onSubmitEditing={() => onSubmitEditing?.(shown)}
        editable={editable}
        maxLength={isCutByBox ? maxLength : undefined}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        multiline={grows}
        blurOnSubmit
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
        style={[
          styles.value,
          !shown && { fontSize: hintSize(`${labelText ?? ''}${unit ?? ''}`, placeholder) },
          grows && styles.growing,
          valueStyle,
        ]}
      />
      {!!unit && <Text style={[styles.unit, unitStyle]}>{unit}</Text>}
      {rightIconRender}
      <NotEditableMask editable={editable} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { minWidth: 40, maxWidth: 180 },
  value: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginLeft: 12,
    fontSize: 16,
    textAlign: 'right',
    color: viewStyle.font.color.c333,
  },
  growingRow: { height: 'auto', minHeight: viewStyle.height.formRow, paddingVertical: 12 },
  // An iPhone adds room above several lines.
  growing: { height: 'auto', paddingTop: 0, lineHeight: 22 },
  unit: {
    marginLeft: 6,
    fontSize: 14,
    fontFamily: 'PingFang-SC-Regular',
    color: viewStyle.font.color.c333,
  },
});
