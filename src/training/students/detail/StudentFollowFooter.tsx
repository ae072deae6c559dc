/*
 * Forms the bar at the foot of a student's page: a button with the present state on the left, and
 * the place where a follow-up is begun on the right. It stores nothing itself. Spoken words go to
 * the dictation handed in, and `onWrite` then opens the panel in which the entry is finished.
 * Which way is shown depends on `speakMode`, which the owner keeps.
 */
import { StyleSheet, View } from 'react-native';
import { HeldButton } from '../../../kit/buttons/HeldButton';
import type { useDictation } from '../../../kit/useDictation';
import { useLater } from '../../../kit/time/useLater';
import { glyphs } from '../../../look/glyphs';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { SpeakOrType } from '../follow/SpeakOrType';

interface StudentFollowFooterProps {
  stateText: string;
  onState: () => void;
  speakMode: boolean;
  onSpeakMode: (speaks: boolean) => void;
  /**
   * Shared with the panel: words said while the button here is held become the text that the panel
   * shows.
   */
  dictation: ReturnType<typeof useDictation>;
  /** Opens the panel for the rest of the entry. */
  onWrite: () => void;
}

/** The last words may come after the button was released. */
const HEARING = 500;

/** Changes the student's state, and begins a follow-up. */
export function StudentFollowFooter(props: StudentFollowFooterProps) {
  const { stateText, onState, speakMode, onSpeakMode, dictation, onWrite } = props;
  const later = useLater();
  // `speakMode` still has its old value when it is tested here, though the owner was just told to
  // flip it. So going from speech to typing opens the panel at once, while going back to speech
  // only swaps the prompt for the button to hold.
  const switchMode = () => {
    onSpeakMode(!speakMode);
    if (speakMode) onWrite();
  };

  return (
    <View style={styles.footer}>
      <TouchableOpacity accessibilityRole="button" style={styles.state} onPress={onState}>
        <Text style={text.body}>{stateText}</Text>
        <Icon iconCode={glyphs.unfold} style={styles.fold} />
      </TouchableOpacity>
      <SpeakOrType speakMode={speakMode} onSwitch={switchMode}>
        {speakMode ? (
          <HeldButton
            label="按住 说话"
            style={styles.prompt}
            onPress={dictation.start}
            onRelease={() => {
              // Listening ends at once, but the panel opens only 500 ms later, so that words
              // recognised late can still join the text first.
              dictation.stop(false);
              later(onWrite, HEARING);
            }}
          >
            <Text style={[styles.speakText, dictation.isListening && styles.listening]}>
              按住 说话
            </Text>
          </HeldButton>
        ) : (
          <TouchableOpacity accessibilityRole="button" style={styles.prompt} onPress={onWrite}>
            <Text numberOfLines={1} style={styles.hint}>
              输入跟进信息(必填)
            </Text>
          </TouchableOpacity>
        )}
      </SpeakOrType>
    </View>
  );
}

const { text, space, grey, font, height, background } = viewStyle;

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap + viewStyle.bottomSafeHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
    backgroundColor: background.white,
  },
  state: { flexDirection: 'row', alignItems: 'center', height: height.footButton, gap: 2 },
  fold: { fontSize: 12, color: font.color.c999 },
  prompt: { flex: 1, height: '100%', justifyContent: 'center', paddingHorizontal: space.gap },
  speakText: { ...text.title, textAlign: 'center', color: font.color.c666 },
  listening: { color: font.color.main },
  hint: { ...text.body, color: font.color.c999 },
});
