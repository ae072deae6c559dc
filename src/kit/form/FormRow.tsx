import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { FormLabel, formLook, hintSize } from './formLook';
import { cutText } from './items/inputText';
import { TextInput, type TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface FormRowProps extends Omit<TextInputProps, 'value'> {
  ref?: Ref<TextInputHandle>;
  label: string;
  value?: SentText;
  required?: boolean;
  /** What counts of a typed text, before `maxLength` cuts it: a pasted number keeps its end. */
  accept?: (typed: string) => string;
  right?: ReactNode;
}

/**
 * A labelled line of a form. The box shows `value` and nothing else, so that a
 * character which the form refuses never appears in it.
 */
export function FormRow({
  label,
  required,
  right,
  editable,
  value,
  accept,
  maxLength,
  onChangeText,
  ...input
}: FormRowProps) {
  const text = String(value ?? '');
  const isLocked = editable === false;
  return (
    <View style={formLook.row}>
      <FormLabel text={label} mark={required && '*'} />
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityLabel={label}
        {...input}
        maxLength={accept ? undefined : maxLength}
        onChangeText={
          accept ? (typed) => onChangeText?.(cutText(accept(typed), maxLength)) : onChangeText
        }
        value={text}
        editable={!isLocked}
        style={[
          styles.input,
          !text && { fontSize: hintSize(label, input.placeholder) },
          isLocked && styles.locked,
        ]}
      />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginLeft: 12,
    fontSize: 16,
    textAlign: 'right',
    color: viewStyle.font.color.c333,
  },
  locked: { color: viewStyle.font.color.cccc },
});
