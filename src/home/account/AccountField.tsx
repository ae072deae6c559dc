/*
 * Draws a rounded field with a glyph in front, a text input in the middle and, if given, something
 * more at the right end. Besides the glyph and that addition, all properties go on to the TextBox.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { TextBox, type TextBoxProps } from '../../kit/form/items/TextBox';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface AccountFieldProps extends TextBoxProps {
  iconCode: Glyph;
  right?: ReactNode;
}

/** A rounded input behind its glyph. */
export function AccountField({ iconCode, right, ...input }: AccountFieldProps) {
  // The defaults stand before the spread, so a caller can replace them, as with another
  // placeholder colour. The style stands after it and wins over one that is passed in.
  return (
    <View style={styles.field}>
      <Icon iconCode={iconCode} style={styles.icon} />
      <TextBox
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={viewStyle.font.color.c999}
        selectionColor={viewStyle.font.color.main}
        {...input}
        style={styles.input}
      />
      {right}
    </View>
  );
}

const { font, grey, space, height } = viewStyle;

/**
 * A radius of half the height makes both ends half circles.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    // Like the button below it.
    height: height.formButton,
    paddingLeft: 16,
    paddingRight: 6,
    borderRadius: height.formButton / 2,
    backgroundColor: grey.page,
  },
  icon: { marginRight: space.gap, fontSize: 20, color: font.color.c999 },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 16, color: font.color.c333 },
});
