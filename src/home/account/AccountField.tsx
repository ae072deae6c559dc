import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { Icon } from '../../kit/Icon';
import { TextInput, type TextInputHandle } from '../../kit/primitives';
import type { Glyph } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';

interface AccountFieldProps extends TextInputProps {
  ref?: Ref<TextInputHandle>;
  iconCode: Glyph;
  right?: ReactNode;
}

/** A rounded input behind its glyph. */
export function AccountField({ iconCode, right, ...input }: AccountFieldProps) {
  return (
    <View style={styles.field}>
      <Icon iconCode={iconCode} style={styles.icon} />
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor="#A6ADB8"
        selectionColor={viewStyle.color.mainColor}
        {...input}
        style={styles.input}
      />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: '#F5F7FA',
  },
  icon: { width: 30, fontSize: 20, color: '#8A94A6' },
  input: { flex: 1, minWidth: 0, height: 52, fontSize: 16, color: '#333333' },
});
