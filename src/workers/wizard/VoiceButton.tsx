/*
 * Draws the button that is held while speaking. Press and release go straight through to
 * `HeldButton`, and its place comes from the same hook that `Listening` uses for its lower
 * picture, so both follow one rule of placing.
 */
import { StyleSheet } from 'react-native';
import { HeldButton } from '../../kit/buttons/HeldButton';
import { Icon } from '../../look/Icon';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useVoiceButtonPlace } from './useVoiceButtonPlace';

interface VoiceButtonProps {
  onPress: () => void;
  onRelease: (isSlidUp: boolean) => void;
}

export const VoiceButton = (press: VoiceButtonProps) => (
  <HeldButton label="按住说话" style={[useVoiceButtonPlace(), styles.button]} {...press}>
    <Icon iconCode={glyphs.microphone} style={styles.glyph} />
  </HeldButton>
);

const styles = StyleSheet.create({
  button: {
    backgroundColor: viewStyle.background.orange,
    boxShadow: `0 4px 12px ${viewStyle.colours.voiceGlow}`,
  },
  glyph: { fontSize: 32, color: viewStyle.font.color.white },
});
