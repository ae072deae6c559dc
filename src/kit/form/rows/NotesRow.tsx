import type { ReactNode } from 'react';
import {
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import type { SentText } from '../../../services/request/sent';
import { FormLabel, formLook } from '../formLook';
import { MultilineBox } from '../items/MultilineBox';

interface NotesRowProps extends Pick<
  TextInputProps,
  'placeholder' | 'placeholderTextColor' | 'returnKeyType' | 'onBlur' | 'onFocus' | 'editable'
> {
  /** Above the text; without it the text stands alone. */
  label?: string;
  required?: boolean;
  value?: SentText;
  onChange: (text: string) => void;
  maxLength?: number;
  /** Says how many characters are typed, of how many. */
  hasCounter?: boolean;
  /** Of the box, 100 without it. */
  height?: number;
  /** Drawn under the box. */
  children?: ReactNode;
  looks?: {
    row?: StyleProp<ViewStyle>;
    label?: StyleProp<TextStyle>;
    box?: StyleProp<ViewStyle>;
    value?: StyleProp<TextStyle>;
  };
}

/** A row for longer texts. */
export const NotesRow = ({
  label,
  required,
  onChange,
  hasCounter = true,
  height,
  children,
  looks = {},
  ...box
}: NotesRowProps) => (
  <View style={[formLook.item, looks.row]}>
    {!!label && (
      <FormLabel
        text={label}
        mark={required && '*'}
        style={formLook.title}
        textStyle={looks.label}
      />
    )}
    <MultilineBox
      accessibilityLabel={label}
      placeholderTextColor={viewStyle.font.color.c999}
      {...box}
      onTextChange={onChange}
      hasCounter={hasCounter}
      inputViewStyle={[!!height && { height }, looks.box]}
      valueStyle={looks.value}
    />
    {children}
  </View>
);
