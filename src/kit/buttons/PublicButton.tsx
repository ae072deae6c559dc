/*
 * Draws a bordered button with an optional node before its one line of text. The caller's styles
 * come after the built-in ones, so they win wherever both set the same property.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle as theme } from '../../look/viewStyle';

export interface PublicButtonProps {
  value?: SentText;
  leftIconRender?: ReactNode;
  /**
   * Of the outer box, while `fontStyle` is for the text. Since this prop is called `viewStyle`,
   * the shared look is imported as `theme`; under its own name it would be hidden inside the
   * component.
   */
  viewStyle?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  /**
   * Called without the press event. Left out, a tap does nothing.
   */
  onPress?: () => void;
}

/** A small outlined text button with square corners. New ones are a `Button`. */
export function PublicButton({
  value,
  leftIconRender,
  viewStyle,
  fontStyle,
  onPress,
}: PublicButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.button, viewStyle]}
      onPress={() => onPress?.()}
    >
      {leftIconRender}
      <Text numberOfLines={1} style={[styles.text, fontStyle]}>
        {value}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 72,
    minHeight: 30,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: theme.font.color.main,
    borderRadius: 4,
    backgroundColor: theme.background.white,
  },
  text: { flexShrink: 1, fontSize: 14, color: theme.font.color.main },
});
