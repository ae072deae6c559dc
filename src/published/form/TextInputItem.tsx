import { useState, type ReactNode } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { useFormItem, type FormItemProps } from './formItem';
import { NotEditableMask } from './NotEditableMask';
import { TextRow } from '../../kit/form/rows/TextRow';
import { groupNumber, type InputType } from './groupNumber';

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
  grows?: boolean;
  unit?: string;
  unitStyle?: StyleProp<TextStyle>;
  rightIconRender?: ReactNode;
  accept?: (typed: string) => string;
  onTextChange?: (text: string) => void;
  onSubmitEditing?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** `TextRow` as an item of a `Form`, which keeps what is typed until its owner gives another `value`. */
export function TextInputItem({
  property: _property,
  getFormRef,
  labelText = '',
  labelTextStyle,
  labelStyle,
  labelCustomIcon,
  require,
  value,
  inputType,
  unitStyle,
  rightIconRender,
  onTextChange,
  onSubmitEditing,
  style,
  valueStyle,
  ...row
}: TextInputItemProps) {
  const given = value ? String(value) : '';
  const [held, hold] = useState({ given, text: given });
  if (held.given !== given) hold({ given, text: given });
  const shown = groupNumber(held.text, inputType);
  useFormItem(getFormRef, shown);
  const { accept, secureTextEntry, keyboardType = 'default' } = row;
  const maxLength = row.maxLength || Infinity;
  // The box cuts a text itself. It keeps a number or a code that is too long, which a `Form` would hand on.
  const isCode = !!accept || !!secureTextEntry || keyboardType !== 'default';
  return (
    <TextRow
      {...row}
      label={labelText}
      required={require}
      value={shown}
      onChange={(text) => {
        if (isCode && text.length > Math.max(maxLength, shown.length)) {
          MessageTips.showTips(`${labelText}最多${maxLength}位`);
          return;
        }
        hold({ given, text });
        onTextChange?.(text);
      }}
      onSubmitEditing={() => onSubmitEditing?.(shown)}
      afterLabel={labelCustomIcon}
      right={
        <>
          {rightIconRender}
          <NotEditableMask editable={row.editable} />
        </>
      }
      looks={{
        row: style,
        label: labelStyle,
        labelText: labelTextStyle,
        value: [{ color: viewStyle.font.color.c333 }, valueStyle],
        unit: unitStyle,
      }}
    />
  );
}
