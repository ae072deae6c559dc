/*
 * Collects a reminder type, a due time and a remark, checks them and sends them through
 * addReminder. All entries sit in one form record, changed piece by piece, and comparing it with
 * the empty record tells the owner and the frame whether something was entered. The same form
 * serves a sheet and a full screen, which differ in layout, title and the way the time is chosen.
 * After a save the owner gets the entries through callback.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../kit/FieldScroll';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormRows } from '../../kit/form/FormPage';
import { ChipsRow, ChooseRow, DateRow, TextRow } from '../../kit/form/rows';
import { KeyboardRoom } from '../../kit/KeyboardRoom';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { isSameRecord } from '../../services/values/isSameRecord';
import { MessageTips } from '../../services/feedback/MessageTips';
import { openLinkedWheels } from '../../kit/pickers/openWheels';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { useTellBegun } from '../../kit/sending/useTellBegun';
import { alertTimeOf, labelsOf, timeBounds, timeChoices } from './reminderTimes';
import { useReminderTags } from './useReminderTags';
import { addReminder } from './api';

/** What the user has entered, as the owner gets it after a save. */
export interface RemindFormData {
  /** The chosen tag. */
  id?: Id;
  /**
   * Text of the chosen tag, set together with the id so that the two cannot drift apart.
   */
  name: string;
  /** Due time as "YYYY-MM-DD HH:mm:00"; empty until chosen. */
  alertTime: string;
  /**
   * Kept as typed while editing; the request and the callback get it trimmed.
   */
  remark: string;
}

export interface AddRemindFormProps {
  /** The customer lead that the reminder is about. */
  clueDetail?: { id?: Id; customerName?: string | null } | null;
  /**
   * Called by the cancel button. The form does not call it after a save, so an owner that wants to
   * close then has to do so in callback.
   */
  close?: () => void;
  /** Told whether something was entered that leaving would lose. */
  onBegun?: (isBegun: boolean) => void;
  /** Called once, after the reminder has been saved. */
  callback?: (ok: true, data: RemindFormData) => void;
  /** "remind" in a sheet over another screen; without it the form fills its screen. */
  requestPage?: 'remind';
  /** Draws the sheet around it. What was entered outlives that window, which closes while another screen is in front. */
  frame?: (form: ReactNode, isBegun: boolean) => ReactNode;
}

/**
 * Sent only along with a lead's id; a reminder without a lead carries neither linkPage nor
 * linkParam.
 */
const LEAD_PAGE = 1;
const CHOOSE_TIME = '请选择提醒时间';
/**
 * Both the starting value and the measure for whether anything was entered. It is shared by every
 * form, so it must not be changed in place; change copies the record instead.
 */
const nothing: RemindFormData = { name: '', alertTime: '', remark: '' };

/**
 * Returns the first problem in the order of the fields, or undefined when the form can be sent.
 */
function whatIsMissing({ id, alertTime }: RemindFormData): string | undefined {
  if (!id) return '请选择提醒类型！';
  if (!alertTime) return '请选择提醒时间！';
  // Checked against the clock at the moment of saving, since a time that was ahead when chosen may
  // have passed by now. The due time has zero seconds and must be strictly later: at 10:30:20 a
  // choice of 10:30 is refused and 10:31 is accepted.
  return dayjs(alertTime).isAfter(dayjs()) ? undefined : '提醒时间需大于当前时间！';
}

/** Adds a to-do reminder, in a sheet or on a screen of its own. */
export function AddRemindForm(props: AddRemindFormProps) {
  // Without a frame the form is returned as it is.
  const { clueDetail, close, onBegun, callback, requestPage, frame = (form) => form } = props;
  const isSheet = requestPage === 'remind';
  // Taken once on mounting, so the title and the saved link stay with the same lead even if the
  // owner later passes another one or null.
  const [lead] = useState(clueDetail ?? {});
  // One fixed moment for the wheels: the choices, the preselected labels and the conversion of the
  // chosen labels back to a time all use it. With a fresh clock for each, a sheet left open past
  // midnight could read a label against a different day than the one it was offered for.
  const [openedAt] = useState(() => dayjs());
  const [form, setForm] = useState(nothing);
  const isBegun = !isSameRecord(form, nothing);
  useTellBegun(isBegun, onBegun);
  const offered = useReminderTags('查询提醒待办类型失败,请稍后重试');
  // Empty while loading and after a failure too, so the row looks at offered.value itself before
  // it says that there are no types, and offers a reload only after a failure with nothing loaded.
  const tags = offered.value ?? [];
  // Merges into the latest state rather than the rendered one, so changes in quick succession do
  // not overwrite each other.
  const change = (fields: Partial<RemindFormData>) => setForm((held) => ({ ...held, ...fields }));

  // Used by the sheet only; the full screen has a date row. The wheels open at the time already
  // chosen, or at the current time if there is none.
  const chooseTime = () =>
    openLinkedWheels(
      CHOOSE_TIME,
      timeChoices(openedAt),
      labelsOf(form.alertTime ? dayjs(form.alertTime) : dayjs(), openedAt),
      (chosen) => change({ alertTime: alertTimeOf(chosen, openedAt) }),
    );

  // A remark of nothing but spaces is sent as an empty one, though it still counts as entered for
  // isBegun.
  const remark = form.remark.trim();
  const { send } = useSend({
    send: () =>
      addReminder({
        appointTime: String(dayjs(form.alertTime).valueOf()),
        content: remark,
        name: form.name,
        ...(lead.id && { linkPage: LEAD_PAGE, linkParam: { id: lead.id } }),
      }),
    loading: '添加中...',
    done: '添加成功',
    failed: '添加失败,请稍后重试',
    what: () => ['reminder', lead.id],
    typed: () => form,
    // Hands over the form with the trimmed remark, so the owner sees the same content that was
    // sent.
    tell: () => callback?.(true, { ...form, remark }),
  });
  function save() {
    const missing = whatIsMissing(form);
    // A problem is shown as a tip and nothing is sent; the entries stay for correction.
    if (missing) MessageTips.showTips(missing);
    else void send();
  }

  // The frame of a sheet gives way to the keyboard itself.
  const Room = isSheet ? View : KeyboardRoom;
  // The frame wraps the finished form from inside this component, so the state above belongs to
  // the form and not to the sheet's window.
  return frame(
    <Room
      {...(!isSheet && { hasFoot: true })}
      style={isSheet ? styles.sheet : viewStyle.style.page}
    >
      {isSheet && (
        <Text style={styles.title} numberOfLines={1}>
          {lead.customerName
            ? `针对${lead.customerName}的提醒待办`
            : '增加提醒待办(自己和店长可见)'}
        </Text>
      )}
      <FieldScroll style={isSheet ? styles.sheetBody : viewStyle.style.page} bounces={!isSheet}>
        <FormRows>
          <ChipsRow
            label="类型"
            required
            columns={3}
            options={tags.map((tag) => ({ text: tag.content, value: tag.id }))}
            emptyText={!!offered.value && '暂无提醒类型'}
            value={form.id}
            extra={
              !offered.value &&
              offered.state === 'failed' && { text: '重新加载', onPress: offered.load }
            }
            onChange={(id) => change({ id, name: tags.find((tag) => tag.id === id)?.content })}
          />
          {isSheet ? (
            <ChooseRow
              label="时间"
              required
              value={form.alertTime}
              placeholder={CHOOSE_TIME}
              onPress={chooseTime}
            />
          ) : (
            <DateRow
              label="时间"
              placeholder="请选择时间"
              required
              mode="datetime"
              {...timeBounds(dayjs())}
              value={form.alertTime}
              onChange={(alertTime) => change({ alertTime })}
            />
          )}
          <TextRow
            label="备注"
            placeholder="请输入"
            value={form.remark}
            onChange={(remark) => change({ remark })}
          />
        </FormRows>
      </FieldScroll>
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          { text: '取消', click: close },
          { text: '确定', click: save },
        ]}
      />
    </Room>,
    isBegun,
  );
}

const { text, space, radius, background } = viewStyle;

/**
 * In a sheet the body takes only the height of its rows and shrinks when room is short, leaving
 * the title and the buttons in view while the rows scroll.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingTop: space.gap,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  sheetBody: { flexGrow: 0, flexShrink: 1 },
  title: { ...text.title, height: 40, paddingHorizontal: space.edge, lineHeight: 40 },
});
