/*
 * Draws a rounded box with a switch on the left, a thin divider and then whatever the caller puts
 * in. It does not hold the mode: a press only calls `onSwitch`, and the caller answers with a new
 * `speakMode` and fitting children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';

interface SpeakOrTypeProps {
  /**
   * The icon and its spoken label name the way a press leads to, not the present one: a keyboard
   * while speaking, a microphone while typing.
   */
  speakMode: boolean;
  /** Asks for the other way. */
  onSwitch: () => void;
  /**
   * Laid out in the row after the divider, so a child needs `flex: 1` to fill the rest.
   */
  children: ReactNode;
}

/** The box in which a follow-up is said or typed, with the switch between both. */
export const SpeakOrType = ({ speakMode, onSwitch, children }: SpeakOrTypeProps) => (
  <View style={styles.box}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={speakMode ? '文字输入' : '语音输入'}
      style={styles.mode}
      onPress={onSwitch}
    >
      <Icon iconCode={speakMode ? glyphs.keyboard : glyphs.microphone} style={styles.glyph} />
    </TouchableOpacity>
    <View style={styles.divider} />
    {children}
  </View>
);

const { space, grey, font, height } = viewStyle;

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: height.footButton,
    borderRadius: height.footButton / 2,
    backgroundColor: grey.page,
  },
  mode: { height: '100%', justifyContent: 'center', paddingHorizontal: space.edge },
  glyph: { fontSize: 22, color: font.color.c666 },
  divider: { width: 1, height: 20, backgroundColor: grey.line },
});
