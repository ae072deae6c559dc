import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { AddLabelChip } from '../../../leads/labels/LabelChip';

interface TypedLabelProps {
  /** Gets the text once the field is left, and tells whether that ends the entry. */
  onTake: (text: string) => boolean;
}

export const LONGEST = 20;

/** Ends a row of labels: a chip that becomes a field for another one. */
export function TypedLabel({ onTake }: TypedLabelProps) {
  const [text, setText] = useState<string>();
  if (text === undefined) return <AddLabelChip onPress={() => setText('')} />;
  return (
    <TextInput
      autoFocus
      placeholder="请输入标签"
      placeholderTextColor={viewStyle.font.color.c999}
      maxLength={LONGEST}
      returnKeyType="done"
      value={text}
      onChangeText={setText}
      // The return key leaves the field as well.
      onBlur={() => onTake(text.trim()) && setText(undefined)}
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
