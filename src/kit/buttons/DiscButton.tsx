/*
 * Draws a small disc that can be tapped and shows either a glyph or its label, broken after the
 * second character: "ABCD" stands as "AB" over "CD". The label is read out by a screen reader in
 * both cases.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface DiscButtonProps {
  /** Four characters, which stand in two lines unless there is a glyph. */
  label: string;
  glyph?: Glyph;
  onPress: () => void;
}

/** A round button beside the name of a person. */
export const DiscButton = ({ label, glyph, onPress }: DiscButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.disc}
    onPress={onPress}
  >
    {glyph ? (
      <Icon iconCode={glyph} style={styles.glyph} />
    ) : (
      <Text style={styles.text}>{`${label.slice(0, 2)}\n${label.slice(2)}`}</Text>
    )}
  </TouchableOpacity>
);

/**
 * Width, height and radius derive from this, so the disc stays a circle if it changes. Two text
 * lines of 13 take 26 of the 40.
 */
const SIZE = 40;
const { main } = viewStyle.font.color;

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: viewStyle.background.mainThemeColor10,
  },
  text: { fontSize: 10, lineHeight: 13, color: main },
  glyph: { fontSize: 20, color: main },
});
