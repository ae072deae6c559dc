import { StyleSheet, View } from 'react-native';
import { wholeNumber } from '../../kit/form/items/inputText';
import { TextBox, type TextBoxProps } from '../../kit/form/items/TextBox';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface TCServerItemInputProps extends Omit<TextBoxProps, 'accept' | 'onChangeText' | 'style'> {
  leftText: string;
  rightText?: string;
  onTextChange: (text: string) => void;
  /** Takes the row away. */
  reduce: () => void;
}

/** How many units of one thing there are. */
export const TCServerItemInput = ({
  leftText,
  rightText = '次',
  placeholder = '请输入数字',
  onTextChange,
  reduce,
  ...input
}: TCServerItemInputProps) => (
  <View style={styles.row}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`移除${leftText}`}
      hitSlop={12}
      onPress={reduce}
    >
      <Icon iconCode={glyphs.remove} style={styles.remove} />
    </TouchableOpacity>
    <Text numberOfLines={2} style={styles.name}>
      {leftText}
    </Text>
    <TextBox
      accessibilityLabel={`${leftText}的数量`}
      {...input}
      placeholder={placeholder}
      accept={(typed) => wholeNumber(typed, rightText)}
      onChangeText={onTextChange}
      style={styles.count}
    />
    <Text style={styles.unit}>{rightText}</Text>
  </View>
);

const { text, space, font, colours } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, columnGap: space.gap },
  remove: { fontSize: 20, color: colours.alarm },
  name: { ...text.body, flexShrink: 1 },
  unit: { ...text.body, flexShrink: 0 },
  count: {
    flex: 1,
    minWidth: 84,
    height: '100%',
    fontSize: 16,
    textAlign: 'right',
    color: font.color.c333,
  },
});
