import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { SentText } from '../../../services/request/sent';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { graphemesOf } from '../../../services/values/graphemes';
import { TextBox } from './TextBox';

type BoxProps = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'onBlur'
  | 'onFocus'
  | 'editable'
>;

export interface MultilineBoxProps extends BoxProps {
  value?: SentText;
  onTextChange: (text: string) => void;
  maxLength?: number;
  inputViewStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

interface CountedBoxProps extends MultilineBoxProps {
  hasCounter: boolean;
}

/** The text area of the multi-line items. */
export function MultilineBox({
  value,
  onTextChange,
  maxLength = 100000,
  hasCounter,
  inputViewStyle,
  valueStyle,
  placeholder = '请输入',
  ...box
}: CountedBoxProps) {
  const text = String(value ?? '');

  return (
    <View style={[styles.box, inputViewStyle]}>
      <TextBox
        {...box}
        multiline
        value={text}
        onChangeText={onTextChange}
        maxLength={maxLength}
        placeholder={placeholder}
        textAlignVertical="top"
        style={[styles.text, valueStyle]}
      />
      {hasCounter && maxLength !== 0 && (
        <Text style={styles.counter}>
          {graphemesOf(text).length}/{maxLength}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 100, padding: 10, borderRadius: 2, backgroundColor: viewStyle.colours.textBox },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: viewStyle.background.black_0_8 },
  counter: {
    marginTop: 4,
    fontSize: 12,
    textAlign: 'right',
    color: viewStyle.background.black_0_3,
  },
});
