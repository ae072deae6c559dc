/*
 * Shows a sheet in which a follow-up is typed, with the lead's next state and the time of the next
 * contact chosen above the text. All three values live in the draft hook, which hands them to
 * addFollow on publishing and empties itself only when that answers true. The microphone button
 * leaves the switch to speech to the parent, which also learns through onBegun whether there is a
 * text.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { ChipsRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { TextInput, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useTellBegun } from '../../kit/sending/useTellBegun';
import { MessageTips } from '../../services/feedback/MessageTips';
import { NextFollowTimePicker } from './NextFollowTimePicker';
import { clueStateOptions } from '../../shared/lead/clueState';
import { useFollowDraft, type AddFollow } from './useFollowDraft';

interface TextFollowModalProps {
  visible: boolean;
  /** The lead's state, as the text of its digit. */
  state: string;
  /**
   * Its answer decides over the draft: true empties text, time and chosen state, false leaves them
   * for another try.
   */
  addFollow: AddFollow;
  onCancel: () => void;
  /** The user wants to speak instead. */
  audioModeInput: () => void;
  /** Whether it holds a text that leaving the screen would lose. */
  onBegun: (isBegun: boolean) => void;
}

/** A typed follow-up. What was typed stays over a cancel and a failure. */
export function TextFollowModal(props: TextFollowModalProps) {
  const { visible, onCancel, audioModeInput, onBegun } = props;
  // The draft shows the lead's state until another is chosen. With no text, a choice of 3 made
  // over state 2 gives way once the lead arrives with state 4; with a text it stays 3.
  const draft = useFollowDraft(props.state, props.addFollow);
  // Blanks alone count as nothing typed: they bring the tip instead of a save, and the parent is
  // told false.
  const isBegun = !!draft.text.trim();
  useTellBegun(isBegun, onBegun);
  const publish = () => {
    if (isBegun) void draft.save();
    else MessageTips.showTips('请填写跟进信息');
  };

  // The input takes the focus at once, so the keyboard is usually up; "handled" lets a tap reach a
  // chip or the time picker instead of merely closing it.
  return (
    <EntrySheet keepsTexts visible={visible} onClose={onCancel}>
      <View style={styles.panel}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.choices}>
          <ChipsRow
            hasTick={false}
            options={clueStateOptions}
            value={draft.state}
            onChange={draft.setState}
          />
          <NextFollowTimePicker
            lastFollowTime={draft.nextTime}
            setLastFollowTime={draft.setNextTime}
          />
        </ScrollView>
        <View style={styles.entry}>
          <View style={styles.field}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="语音输入"
              style={styles.speak}
              onPress={audioModeInput}
            >
              <Icon iconCode={glyphs.microphone} style={styles.microphone} />
            </TouchableOpacity>
            <View style={styles.divider} />
            <TextInput
              autoFocus
              returnKeyType="done"
              placeholder="请填写跟进信息(必填)"
              placeholderTextColor={font.color.c999}
              value={draft.text}
              onChangeText={draft.setText}
              style={styles.input}
            />
          </View>
          <Button title="发布" onPress={publish} style={styles.publish} />
        </View>
      </View>
    </EntrySheet>
  );
}

/**
 * The component above reads font as well, which works because it renders only after the module has
 * loaded. The styles below are built during loading, so this line must stay ahead of them.
 */
const { space, grey, text, font, radius, height } = viewStyle;

/**
 * A radius of half the height makes the field a pill. In input, lineHeight must follow the spread
 * of text.body, or the spread would bring its own value back.
 */
const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    paddingTop: space.gap,
    paddingBottom: space.edge + viewStyle.bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: viewStyle.background.white,
  },
  // Scrolls where a keyboard leaves little room.
  choices: { flexGrow: 0, flexShrink: 1 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    marginTop: space.gap,
    paddingHorizontal: space.edge,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: height.footButton,
    borderRadius: height.footButton / 2,
    backgroundColor: grey.page,
  },
  speak: { height: height.footButton, justifyContent: 'center', paddingHorizontal: space.edge },
  microphone: { fontSize: 18, color: font.color.main },
  divider: { width: StyleSheet.hairlineWidth, height: 16, backgroundColor: grey.frame },
  input: {
    ...text.body,
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginHorizontal: space.edge,
    lineHeight: undefined,
  },
  publish: { width: 64 },
});
