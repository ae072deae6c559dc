import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useFormItem, type FormItemProps } from './formItem';
import { INSET } from '../../kit/form/formLook';
import { NotEditableMask } from './NotEditableMask';
import { NotesRow } from '../../kit/form/rows/NotesRow';
import type { MultilineBoxProps } from '../../kit/form/items/MultilineBox';
import { useCutText } from './useCutText';

export interface MultilineInputItemProps
  extends FormItemProps, Omit<MultilineBoxProps, 'editable'> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shows how many characters are typed, of how many. */
  needTextLengthStatistics?: boolean;
  /** A note in a grey band under the item. */
  notesStr?: string;
  notesStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** `NotesRow` as an item of a `Form`. */
export function MultilineInputItem({
  title,
  titleStyle,
  needTextLengthStatistics,
  notesStr,
  notesStyle,
  style,
  require,
  editable,
  getFormRef,
  property: _property,
  onTextChange,
  inputViewStyle,
  valueStyle,
  ...box
}: MultilineInputItemProps) {
  useFormItem(getFormRef, box.value ?? '');
  const change = useCutText(box.value, box.maxLength, onTextChange);
  return (
    <>
      <View>
        <NotesRow
          {...box}
          label={title}
          required={require}
          onChange={change}
          hasCounter={needTextLengthStatistics}
          looks={{ row: style, label: titleStyle, box: inputViewStyle, value: valueStyle }}
        />
        <NotEditableMask editable={editable} />
      </View>
      {!!notesStr && <Text style={[styles.notes, notesStyle]}>{notesStr}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  notes: {
    paddingHorizontal: INSET,
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 18,
    color: viewStyle.background.black_0_6,
    backgroundColor: viewStyle.colours.panel,
  },
});
