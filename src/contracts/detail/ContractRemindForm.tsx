/*
 * Form for a reminder, either at one chosen time or repeated at an interval, with a remark that
 * can be typed or dictated. The values belong to the caller: edits go out through change as
 * partial fields and come back in remind. Typing and dictation write to the same remark.
 * Confirming goes through the dictation first, then through the checks, and reaches onConfirm only
 * when both are passed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { alertTimeOf, labelsOf, timeChoices } from '../../shared/reminders/reminderTimes';
import { FieldScroll } from '../../kit/FieldScroll';
import { HeldButton } from '../../kit/buttons/HeldButton';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChipsRow, ChooseRow, NotesRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useDictation } from '../../kit/useDictation';
import { useLatest } from '../../kit/useLatest';
import { dayjs } from '../../services/values/dates';
import { MessageTips } from '../../services/feedback/MessageTips';
import { openLinkedWheels } from '../../kit/pickers/openWheels';

/**
 * Named because it decides which row is shown and whether a time is required.
 */
const ONCE = 1;
const types = [
  { text: '一次性提醒', value: ONCE },
  { text: '定时提醒', value: 2 },
];
/** Days between two reminders. */
const intervals = [
  { text: '3天', value: 3 },
  { text: '7天', value: 7 },
  { text: '1个月', value: 30 },
];

/**
 * The starting values, also usable to reset the form after saving. An empty alertTime means not
 * chosen yet, whereas the interval starts at 3 days, so a repeated reminder has a valid choice
 * from the start.
 */
export const newRemind = { remindType: ONCE, alertTime: '', remindInterval: 3, remark: '' };
type Remind = typeof newRemind;

interface ContractRemindFormProps {
  remind: Remind;
  /**
   * Takes just the fields that changed; the caller has to merge them into the rest.
   */
  change: (fields: Partial<Remind>) => void;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * Serves both as the placeholder of the empty row and as the tip when confirming without a time.
 */
const CHOOSE_TIME = '请选择提醒时间';

export function ContractRemindForm(props: ContractRemindFormProps) {
  const { remind, change, onCancel, onConfirm } = props;
  const { remindType, alertTime, remindInterval, remark } = remind;
  // Taken once, on the first render. The wheel choices, their labels and the conversion back to a
  // time all use this moment; with a fresh one each time, a relative label could be read against a
  // different day than it was made for.
  const [openedAt] = useState(() => dayjs());
  // Starts from the present remark and writes what it hears back through change, as typing does.
  const dictation = useDictation(remark, Infinity, (text) => change({ remark: text }));

  // The wheels open at the time chosen before, or at the present time if there is none. The choice
  // comes back as labels, which alertTimeOf turns into the stored text.
  const chooseTime = () =>
    openLinkedWheels(
      '选择提醒时间',
      timeChoices(openedAt),
      labelsOf(alertTime ? dayjs(alertTime) : dayjs(), openedAt),
      (chosen) => change({ alertTime: alertTimeOf(chosen, openedAt) }),
    );
  // The time is checked first, and for a one-time reminder alone. With type 2, an empty alertTime
  // and a remark of blanks, the first test is passed and the second asks for content. It is
  // wrapped in useLatest because dictation may still change the remark between the press and this
  // check.
  const confirm = useLatest(() => {
    if (remindType === ONCE && !alertTime) MessageTips.showTips(CHOOSE_TIME);
    else if (!remark.trim()) MessageTips.showTips('请输入内容');
    else onConfirm();
  });

  // Switching the type swaps the row but clears neither value, so a time chosen earlier is still
  // there on switching back.
  return (
    <View style={styles.panel}>
      <Text style={styles.title}>增加定时提醒</Text>
      <FieldScroll style={styles.form} bounces={false}>
        <FormRows>
          <ChipsRow
            label="提醒类型"
            columns={2}
            hasTick={false}
            options={types}
            value={remindType}
            onChange={(chosen) => change({ remindType: chosen })}
          />
          {remindType === ONCE ? (
            <ChooseRow
              label="提醒时间"
              required
              value={alertTime}
              placeholder={CHOOSE_TIME}
              onPress={chooseTime}
            />
          ) : (
            <ChipsRow
              label="提醒频率(上午九点)"
              columns={3}
              hasTick={false}
              options={intervals}
              value={remindInterval}
              onChange={(days) => change({ remindInterval: days })}
            />
          )}
          <NotesRow
            value={remark}
            placeholder="请输入提醒内容"
            hasCounter={false}
            height={150}
            onChange={(text) => {
              // The dictation is told of typed text too, since it writes to the same remark and
              // would otherwise not know of the edit.
              dictation.edit(text);
              change({ remark: text });
            }}
          />
        </FormRows>
        <HeldButton
          label="按住说话"
          style={[styles.speak, dictation.isListening && styles.listening]}
          onPress={dictation.start}
          onRelease={() => dictation.stop(false)}
        >
          <Icon iconCode={glyphs.microphone} style={styles.glyph} />
          <Text style={styles.speakText}>按住说话</Text>
        </HeldButton>
      </FieldScroll>
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          { text: '取消', click: onCancel },
          { text: '确定', click: () => dictation.finish(confirm) },
        ]}
      />
    </View>
  );
}

const { text, space, radius, background, height, font } = viewStyle;

/**
 * The form does not grow but may shrink, so when height is short the fields scroll while title and
 * buttons stay in view. Half the height as radius gives the speak button round ends.
 */
const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    paddingTop: space.gap,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  title: { ...text.title, height: 40, paddingHorizontal: space.edge, lineHeight: 40 },
  form: { flexGrow: 0, flexShrink: 1 },
  speak: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    gap: 4,
    height: height.rowButton,
    marginHorizontal: space.edge,
    marginBottom: space.gap,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: font.color.main,
    borderRadius: height.rowButton / 2,
  },
  listening: { backgroundColor: background.mainThemeColor10 },
  glyph: { fontSize: 14, color: font.color.main },
  speakText: { fontSize: 14, color: font.color.main },
});
