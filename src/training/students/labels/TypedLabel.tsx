import { StyleSheet } from 'react-native';
import { TextBox } from '../../../kit/form/items/TextBox';
import { viewStyle } from '../../../look/viewStyle';
import { AddLabelChip } from '../../../shared/labels/LabelChip';

interface TypedLabelProps {
  /** Missing until the user wants to type. */
  text: string | undefined;
  onText: (text: string) => void;
  /** The field is left. */
  take: () => void;
}

export const LONGEST = 20;

/** Ends a row of labels: a chip that becomes a field for another one. */
export function TypedLabel({ text, onText, take }: TypedLabelProps) {
  if (text === undefined) return <AddLabelChip onPress={() => onText('')} />;
  return (
    <TextBox
      autoFocus
      placeholder="请输入标签"
      placeholderTextColor={viewStyle.font.color.c999}
      maxLength={LONGEST}
      returnKeyType="done"
      value={text}
      onChangeText={onText}
      // The return key leaves the field as well.
      onBlur={take}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    width: 120,
    height: 32,
    paddingVertical: 0,
    paddingHorizontal: viewStyle.space.gap,
    borderWidth: 1,
    borderRadius: viewStyle.radius.chip,
    borderColor: viewStyle.font.color.main,
    fontSize: 12,
  },
});
