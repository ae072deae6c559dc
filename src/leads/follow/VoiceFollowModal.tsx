/*
 * Takes a follow-up by voice: holding the button starts the dictation, releasing it stops it, and
 * the words land in the same draft that the text box edits. Once there is a text, the confirm
 * button, the states and the time picker appear. Confirming goes through finish, which is handed
 * the callback that saves; closing the sheet throws the text away.
 */
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { HeldButton } from '../../kit/buttons/HeldButton';
import { ChipsRow } from '../../kit/form/rows';
import { Line } from '../../kit/Line';
import { Text, TextInput, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { useDictation } from '../../kit/useDictation';
import { useLatest } from '../../kit/useLatest';
import { NextFollowTimePicker } from './NextFollowTimePicker';
import { RecordingBars } from './RecordingBars';
import { clueStateOptions } from '../../shared/lead/clueState';
import { useFollowDraft, type AddFollow } from './useFollowDraft';

interface VoiceFollowModalProps {
  show: boolean;
  /** The lead's state, as the text of its digit. */
  state: string;
  addFollow: AddFollow;
  onCancel: () => void;
  /**
   * Seen only while the draft is empty and nobody is speaking, since the bars take the box's place
   * during dictation.
   */
  placeholder?: string;
}

/** A follow-up that is spoken, and may be put right by hand. */
export function VoiceFollowModal(props: VoiceFollowModalProps) {
  const { show, onCancel, placeholder } = props;
  const draft = useFollowDraft(props.state, props.addFollow);
  // Dictation gets the draft's current text and its setter, so speech and typing share one text
  // and the save needs no merging.
  const { isListening, start, stop, finish, end, edit } = useDictation(
    draft.text,
    Infinity,
    draft.setText,
  );

  // Unlike the typed entry, this one does not keep its text over a cancel, and the parent hears of
  // it last, when the dictation has been ended and the text emptied.
  function cancel() {
    // The button goes without being released.
    if (isListening) stop(true);
    end();
    draft.setText('');
    onCancel();
  }
  // draft.save sends the text, state and time of the render that made it. A callback held since an
  // earlier render would therefore send an earlier text, hence the wrapper around the latest one.
  const confirm = useLatest(() => {
    end();
    void draft.save();
  });

  // Without a text there is no confirm button, so saving needs no check for an empty entry as the
  // typed sheet does. Blanks count as empty here too.
  return (
    <EntrySheet visible={show} isBegun={!!draft.text.trim()} onClose={cancel}>
      <View style={styles.panel}>
        {!!draft.text.trim() && (
          <>
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.confirm}
              onPress={() => finish(confirm)}
            >
              <Text style={styles.confirmText}>确定</Text>
            </TouchableOpacity>
            <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.choices}>
              <ChipsRow options={clueStateOptions} value={draft.state} onChange={draft.setState} />
              <NextFollowTimePicker
                lastFollowTime={draft.nextTime}
                setLastFollowTime={draft.setNextTime}
              />
            </ScrollView>
          </>
        )}
        <Line />
        {isListening ? (
          <View style={[styles.box, styles.listening]}>
            <RecordingBars />
          </View>
        ) : (
          <TextInput
            multiline
            accessibilityLabel="跟进内容"
            placeholder={placeholder}
            placeholderTextColor={viewStyle.font.color.c999}
            value={draft.text}
            onChangeText={(typed) => {
              // A correction by hand goes to the dictation as well as to the draft, because both
              // work on this text.
              edit(typed);
              draft.setText(typed);
            }}
            style={[styles.box, styles.text]}
          />
        )}
        <HeldButton
          label="按住说话"
          onPress={start}
          onRelease={() => stop(false)}
          style={styles.button}
        >
          <Text style={styles.buttonText}>按住说话</Text>
        </HeldButton>
      </View>
    </EntrySheet>
  );
}

const { space, text, font, background, height } = viewStyle;

/**
 * Bars and text box share the box style, 130 high on iOS and 100 elsewhere, so the sheet keeps its
 * height when listening starts or stops.
 */
const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    paddingBottom: space.edge + viewStyle.bottomSafeHeight,
    backgroundColor: background.white,
  },
  confirm: {
    alignSelf: 'flex-end',
    height: height.bar,
    justifyContent: 'center',
    paddingHorizontal: space.edge,
  },
  confirmText: { ...text.title, color: font.color.main },
  // Scrolls where a keyboard leaves little room.
  choices: { flexGrow: 0, flexShrink: 1 },
  box: { height: Platform.OS === 'ios' ? 130 : 100 },
  listening: { alignItems: 'center', justifyContent: 'center' },
  text: { ...text.row, padding: space.edge, textAlignVertical: 'top' },
  button: {
    height: height.formButton,
    marginHorizontal: space.edge,
    borderRadius: height.formButton / 2,
    backgroundColor: font.color.main,
  },
  buttonText: { ...text.page, color: font.color.white },
});
