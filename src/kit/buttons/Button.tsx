import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

export interface ButtonProps {
  title: string;
  /** After the title. */
  glyph?: Glyph;
  onPress?: () => void;
  /** In a row or card (the default), beside the name of a list row, at the foot of a page, or under a form. */
  size?: 'row' | 'small' | 'foot' | 'form';
  /** The second choice beside a filled one. */
  outlined?: boolean;
  disabled?: boolean;
  /** Sends, pays, deletes or leaves at once, as buttons at a foot do anyway. */
  isFinal?: boolean;
  /** The title ends in a number, which must not be cut: it is drawn smaller where it lacks room. */
  hasNumber?: boolean;
  /** Of the text and the outline. Never a fill. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A round button, filled with the theme colour or outlined. Those at the foot of a page
 * come together in a `PublicPageBtn`, and the one under a form is a `SubmitButton`.
 */
export function Button({
  title,
  glyph,
  onPress,
  size = 'row',
  outlined = false,
  disabled = false,
  isFinal = size === 'foot' || size === 'form',
  hasNumber = false,
  color = outlined ? viewStyle.font.color.main : viewStyle.font.color.white,
  style,
}: ButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      isFinal={isFinal}
      hitSlop={size === 'row' || size === 'small' ? rowReach : undefined}
      style={[
        styles.button,
        styles[size],
        outlined ? { borderColor: color } : styles.filled,
        style,
        disabled && (outlined ? styles.offOutline : styles.off),
      ]}
      onPress={() => onPress?.()}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit={hasNumber}
        style={[texts.title, texts[size], { color }, disabled && texts.off]}
      >
        {title}
      </Text>
      {glyph && <Icon iconCode={glyph} style={[texts.glyph, { color }]} />}
    </TouchableOpacity>
  );
}

/** A finger needs more height than a row has for its button. */
const rowReach = { top: 8, bottom: 8 };

const { rowButton, footButton, formButton } = viewStyle.height;
const { grey, font } = viewStyle;
const SMALL = 24;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    // The filled ones have an invisible border too: else they came out narrower.
    borderWidth: 1,
    borderColor: 'transparent',
  },
  row: { minWidth: 79, height: rowButton, paddingHorizontal: 12, borderRadius: rowButton / 2 },
  small: { minWidth: 64, height: SMALL, paddingHorizontal: 4, borderRadius: SMALL / 2 },
  foot: { height: footButton, borderRadius: footButton / 2 },
  form: { height: formButton, borderRadius: formButton / 2 },
  filled: { backgroundColor: viewStyle.font.color.main },
  off: { backgroundColor: grey.off },
  offOutline: { borderColor: grey.frame },
});

const texts = StyleSheet.create({
  title: { flexShrink: 1 },
  row: { fontSize: 14 },
  small: { fontSize: 12 },
  foot: { fontSize: 16, fontWeight: '600' },
  form: { fontSize: 18, fontWeight: '500' },
  off: { color: font.color.c999 },
  glyph: { marginLeft: 4, fontSize: 14 },
});
