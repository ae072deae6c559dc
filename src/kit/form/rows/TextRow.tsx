import type { ReactNode, Ref } from 'react';
import {
  useWindowDimensions,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text, type TextInputHandle } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { SentText } from '../../../services/request/sent';
import { FormLabel, formLook, hintSize } from '../formLook';
import { TextBox } from '../items/TextBox';

export interface TextRowProps extends Omit<
  TextInputProps,
  'value' | 'onChange' | 'onChangeText' | 'style'
> {
  ref?: Ref<TextInputHandle>;
  /** Without it the box takes the whole row. */
  label?: string;
  required?: boolean;
  value?: SentText;
  onChange?: (text: string) => void;
  /** What counts of a typed number or code: a pasted one may hold more. Nothing: it is none. */
  accept?: (typed: string) => string;
  /** Told where the box takes nothing of what is typed, in place of its own words. */
  refusal?: string;
  unit?: string;
  /** Shows a long text whole: the row grows with it. With `blurOnSubmit={false}` it takes several paragraphs. */
  grows?: boolean;
  /** Drawn right after the label, and at the row's end. */
  afterLabel?: ReactNode;
  right?: ReactNode;
  /** For parts that let their owner restyle them. */
  looks?: {
    row?: StyleProp<ViewStyle>;
    label?: StyleProp<ViewStyle>;
    labelText?: StyleProp<TextStyle>;
    value?: StyleProp<TextStyle>;
    unit?: StyleProp<TextStyle>;
  };
}

/** A row for one line of text. */
export function TextRow({
  label = '',
  required,
  value,
  onChange,
  unit,
  grows = false,
  afterLabel,
  right,
  looks = {},
  placeholder = '请输入',
  editable,
  ...box
}: TextRowProps) {
  const text = String(value ?? '');
  const { width } = useWindowDimensions();
  return (
    <View style={[formLook.row, grows && styles.growingRow, looks.row]}>
      {(!!label || !!afterLabel) && (
        <FormLabel
          text={label}
          mark={required && '*'}
          style={[styles.label, looks.label]}
          textStyle={looks.labelText}
        >
          {afterLabel}
        </FormLabel>
      )}
      <TextBox
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        blurOnSubmit
        clearButtonMode="while-editing"
        {...box}
        value={text}
        onChangeText={(typed) => onChange?.(typed)}
        placeholder={placeholder}
        editable={editable}
        multiline={grows}
        style={[
          styles.value,
          !text && { fontSize: hintSize(width, `${label}${unit ?? ''}`, placeholder) },
          editable === false && styles.locked,
          grows && styles.growing,
          looks.value,
        ]}
      />
      {!!unit && <Text style={[styles.unit, looks.unit]}>{unit}</Text>}
      {right}
    </View>
  );
}

const { c333, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  label: { minWidth: 40, maxWidth: 180 },
  value: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginLeft: 12,
    fontSize: 16,
    textAlign: 'right',
    color: c333,
  },
  locked: { color: c999 },
  growingRow: { height: 'auto', minHeight: viewStyle.height.formRow, paddingVertical: 12 },
  // An iPhone adds room above several lines.
  growing: { height: 'auto', paddingTop: 0, lineHeight: 22 },
  unit: { marginLeft: 6, fontSize: 14, fontFamily: 'PingFang-SC-Regular', color: c333 },
});
