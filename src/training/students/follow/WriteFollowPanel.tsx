/*
 * Draws the sheet in which a follow-up is completed: the state it leaves the student in, the time
 * of the next contact, and the text, typed or dictated. The text, the next time and the mode
 * belong to the owner and come back as props after each change. Only the newly chosen state and
 * whether the heard text is being edited are kept here. Publishing goes through
 * `dictation.finish`, which is given the function that hands the whole entry to `onFollow`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../../kit/FieldScroll';
import { Button } from '../../../kit/buttons/Button';
import { HeldButton } from '../../../kit/buttons/HeldButton';
import { ChoiceChip } from '../../../kit/form/items/ChoiceChip';
import { Grid } from '../../../kit/Grid';
import { Icon } from '../../../look/Icon';
import { Text, TextInput, TouchableOpacity } from '../../../look/primitives';
import { EntrySheet } from '../../../kit/sheets/EntrySheet';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { useDictation } from '../../../kit/useDictation';
import { useLatest } from '../../../kit/useLatest';
import { usePassedTime } from '../../../kit/time/usePassedTime';
import { dayjs, lastDay } from '../../../services/values/dates';
import { openDate } from '../../../kit/pickers/openDate';
import { timeTool } from '../../../services/publicTool/timeTool';
import { followStates } from '../followStates';
import type { FollowEntry } from '../records';
import { SpeakOrType } from './SpeakOrType';
import { tenOn } from '../../../services/values/tenOn';

/** When the student is to be contacted next: 10 o'clock in one or two days, or a picked time. */
export interface NextTime {
  /**
   * 1 and 2 are also the number of days handed to `tenOn`; 3 stands for a time from the date
   * picker.
   */
  choice: 1 | 2 | 3;
  /** "YYYY-MM-DD HH:mm:ss" */
  time: string;
}

/** Without a state the student keeps the one that is stored by then. */
export type WrittenEntry = Omit<FollowEntry, 'followState'> & Partial<FollowEntry>;

/**
 * The sheet keeps these two for itself and passes all the rest on to `Entry`.
 */
interface WriteFollowPanelProps extends EntryProps {
  visible: boolean;
  onCancel: () => void;
}

interface EntryProps {
  /** Her name, where others could be meant. */
  student?: string | null;
  /** The text is spoken, not typed. */
  speakMode: boolean;
  /**
   * Gets the mode that is wanted, not a request to toggle.
   */
  onSpeakMode: (speaks: boolean) => void;
  /**
   * Kept by the owner for each student, so it can outlast a closed panel.
   */
  content: string;
  /** The user has put the text right by hand. */
  onContent: (text: string) => void;
  dictation: Pick<ReturnType<typeof useDictation>, 'start' | 'stop' | 'finish' | 'isListening'>;
  next?: NextTime;
  /**
   * Called without an argument it takes the chosen time back.
   */
  onNext: (next?: NextTime) => void;
  /** In which the student is, until another one is chosen. */
  followState: number;
  /**
   * Gets the entry as it stands, even with an empty text; the receiver has to check it.
   */
  onFollow: (entry: WrittenEntry) => void;
}

/** Takes down what was said with a student, and in which state that leaves her. */
export const WriteFollowPanel = ({ visible, onCancel, ...entry }: WriteFollowPanelProps) => (
  // In a window of its own it would cover the date picker of iOS and the toasts.
  <EntrySheet
    isInScreen
    keepsTexts
    visible={visible}
    shade={viewStyle.background.black_0_3}
    onClose={onCancel}
  >
    <Entry {...entry} />
  </EntrySheet>
);

/**
 * `as const` keeps 1 and 2 as literal types, so that a `choice` from here fits `NextTime`.
 */
const quick = [
  { choice: 1, text: '明天10:00' },
  { choice: 2, text: '后天10:00' },
] as const;

function Entry({ student, content, next, onNext, onFollow, ...props }: EntryProps) {
  // Undefined until a chip is pressed, and only then does it win over the state in the props. It
  // is passed on undefined too, so that the owner can fill in the state of a failed entry or the
  // one now stored.
  const [followState, setFollowState] = useState<number>();
  /** Who types what was heard anew may delete all of it first. */
  const [isTyping, setTyping] = useState(false);
  const { speakMode, onSpeakMode, onContent, dictation } = props;
  usePassedTime(next?.time, () => onNext());

  // The picker opens at the time already chosen, or at the present one. Seconds are cut off, so
  // 09:30:47 is kept as 09:30:00, and the choice becomes 3 even if the time equals that of a quick
  // chip.
  const pickTime = () =>
    openDate(
      {
        mode: 'datetime',
        value: next?.time ?? timeTool.YYYY_MM_DD_HH_mm_ss(Date.now()),
        min: '2000-01-01 00:00:00',
        max: lastDay('2050-01-01 00:00:00'),
      },
      (picked) =>
        onNext({ choice: 3, time: dayjs(picked).second(0).format('YYYY-MM-DD HH:mm:ss') }),
    );
  // Shared by both inputs, the one for typing and the one that corrects heard words. They edit the
  // same `content`, so changing the mode loses no text.
  const field = {
    placeholder: '输入跟进内容',
    placeholderTextColor: font.color.c999,
    returnKeyType: 'done',
    value: content,
    onChangeText: onContent,
  } as const;
  // On another day the same time has another name, or none.
  const named = quick.find(({ choice }) => choice === next?.choice && tenOn(choice) === next.time);
  // True for a picked time, and for a quick one that has aged. "明天10:00" chosen on Monday means
  // Tuesday at 10:00; on Tuesday `tenOn(1)` gives Wednesday, so no chip is marked and the button
  // shows the stored date instead.
  const isPicked = !!next && !named;
  // `finish` may call this only after the last words have come in, which is a later render than
  // the press. `useLatest` makes it read the text of that render, not the one from when the button
  // was pressed. Without a next time the field `nextFollowTime` is left out altogether rather than
  // sent as undefined.
  const follow = useLatest(() =>
    onFollow({
      followState,
      followContent: content,
      ...(next && { nextFollowTime: next.time }),
    }),
  );

  // The choices scroll and may shrink, while the row with the input and "发布" stays outside the
  // scroll area and so remains in reach. In speech mode the heard text gets a field of its own
  // among the choices, as the box below is taken by the button to hold.
  return (
    <View style={styles.panel}>
      {!!student && (
        <Text numberOfLines={1} style={styles.caption}>
          跟进对象：{student}
        </Text>
      )}
      <FieldScroll bounces={false} style={styles.choices} contentContainerStyle={styles.rows}>
        <Grid columns={4}>
          {followStates.map(({ value, text: name }) => (
            <ChoiceChip
              key={value}
              text={name}
              isChosen={value === (followState ?? props.followState)}
              style={styles.chip}
              onPress={() => setFollowState(value)}
            />
          ))}
        </Grid>
        <Text style={styles.caption}>下次跟进时间</Text>
        <View style={styles.times}>
          {quick.map(({ choice, text: name }) => (
            <ChoiceChip
              key={choice}
              text={name}
              width={QUICK}
              isChosen={named?.choice === choice}
              style={styles.chip}
              onPress={() => onNext({ choice, time: tenOn(choice) })}
            />
          ))}
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.time, isPicked && viewStyle.style.selectState]}
            onPress={pickTime}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.timeText, isPicked && styles.picked]}
            >
              {isPicked ? timeTool.shortTime(next.time, 'MM-DD HH:mm') : '请选择时间'}
            </Text>
            <Icon iconCode={glyphs.unfold} style={[styles.fold, isPicked && styles.picked]} />
          </TouchableOpacity>
        </View>
        {speakMode && (!!content || isTyping) && (
          <TextInput
            {...field}
            multiline
            submitBehavior="blurAndSubmit"
            onFocus={() => setTyping(true)}
            onBlur={() => setTyping(false)}
            style={styles.heard}
          />
        )}
      </FieldScroll>
      <View style={styles.entry}>
        <SpeakOrType speakMode={speakMode} onSwitch={() => onSpeakMode(!speakMode)}>
          {speakMode ? (
            <HeldButton
              label="按住 说话"
              style={styles.speak}
              onPress={() => dictation.start()}
              onRelease={() => dictation.stop(false)}
            >
              <Text style={styles.speakText}>
                {dictation.isListening ? '松开 结束' : '按住 说话'}
              </Text>
            </HeldButton>
          ) : (
            <TextInput {...field} autoFocus style={styles.input} />
          )}
        </SpeakOrType>
        <Button
          size="foot"
          title="发布"
          style={styles.publish}
          onPress={() => dictation.finish(follow)}
        />
      </View>
    </View>
  );
}

/**
 * Read by the styles below at once, but by the components only when they are drawn, so this line
 * has to come before `StyleSheet.create`.
 */
const { space, radius, grey, text, font, background } = viewStyle;
/**
 * Shared by the chips and the time button, so that they line up in one row.
 */
const CHIP = 34;
/**
 * Fixes the width of the two quick chips; the time button takes what is left of the row and
 * shrinks its text to fit.
 */
const QUICK = 84;

/**
 * In `input`, `minWidth: 0` lets the field become narrower than its text, and `lineHeight:
 * undefined` takes back any line height that `text.body` brings along.
 */
const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    gap: space.edge,
    padding: space.edge,
    paddingBottom: space.edge + viewStyle.bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  // Scrolls where a keyboard leaves little room.
  choices: { flexGrow: 0, flexShrink: 1 },
  rows: { gap: space.edge },
  chip: { height: CHIP },
  caption: { ...text.body, color: font.color.c666 },
  times: { flexDirection: 'row', gap: space.gap },
  time: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.line,
    height: CHIP,
    paddingHorizontal: space.line,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  timeText: { ...text.note, flexShrink: 1, color: font.color.c999 },
  fold: { fontSize: 12, color: font.color.c999 },
  picked: { color: font.color.main },
  heard: {
    ...text.body,
    height: 50,
    padding: space.line,
    textAlignVertical: 'top',
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  entry: { flexDirection: 'row', gap: space.gap },
  speak: { flex: 1, height: '100%' },
  speakText: { ...text.title, color: font.color.c666 },
  input: {
    ...text.body,
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginHorizontal: space.gap,
    lineHeight: undefined,
  },
  publish: { width: 68 },
});
