import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../kit/FieldScroll';
import { Button } from '../../kit/buttons/Button';
import { HeldButton } from '../../kit/buttons/HeldButton';
import { NotesRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useDictation } from '../../kit/useDictation';
import { useLatest } from '../../kit/useLatest';
import { useTellBegun } from '../../kit/sending/useTellBegun';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Id } from '../../services/request/sent';
import type { ClueInfo } from '../../shared/lead/records';
import { NextFollowTimePicker } from './NextFollowTimePicker';
import type { FollowDraft } from './useFollowDraft';

interface AddFollowModalProps {
  visible: boolean;
  itemData?: ClueInfo;
  /** Draws the panel within the screen. */
  insertView?: boolean;
  /** Answers whether the follow-up was saved: what was entered stays until then. */
  addFollow: (lead: ClueInfo, draft: Draft) => Promise<boolean>;
  onCancel: () => void;
  /** Whether it holds a text that leaving the screen would lose. */
  onBegun?: (isBegun: boolean) => void;
}

const MOST = 200;

type Draft = Omit<FollowDraft, 'state'>;

const nothing: Draft = { text: '', nextTime: '' };

/** Adds a follow-up from a row of leads. What was entered for one lead stays until it has been saved. */
export function AddFollowModal({ itemData: lead, ...props }: AddFollowModalProps) {
  const [drafts, setDrafts] = useState<Record<Id, Draft>>({});
  useTellBegun(
    Object.values(drafts).some(({ text }) => text.trim()),
    props.onBegun,
  );
  const change = (id: Id, fields: Partial<Draft>) =>
    setDrafts((held) => ({ ...held, [id]: { ...nothing, ...held[id], ...fields } }));
  return (
    <EntrySheet
      keepsTexts
      visible={props.visible}
      isInScreen={props.insertView}
      onClose={props.onCancel}
    >
      {lead && (
        <Panel
          key={lead.id}
          lead={lead}
          draft={drafts[lead.id] ?? nothing}
          onChange={(fields) => change(lead.id, fields)}
          {...props}
        />
      )}
    </EntrySheet>
  );
}

interface PanelProps extends Pick<AddFollowModalProps, 'addFollow' | 'onCancel'> {
  lead: ClueInfo;
  draft: Draft;
  onChange: (fields: Partial<Draft>) => void;
}

function Panel({ lead, draft, onChange, addFollow, onCancel }: PanelProps) {
  const { text, nextTime } = draft;
  const setText = (typed: string) => onChange({ text: typed });
  const { isListening, start, stop, finish, end, edit } = useDictation(text, MOST, setText);

  const confirm = useLatest(async () => {
    if (!text.trim()) return MessageTips.showTips('请填写跟进信息');
    end();
    if (await addFollow(lead, draft)) onChange(nothing);
  });

  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text style={viewStyle.text.title}>添加跟进信息</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭面板"
          style={styles.close}
          onPress={onCancel}
        >
          <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
        </TouchableOpacity>
      </View>
      <FieldScroll bounces={false} style={styles.entry}>
        <View style={styles.row}>
          <Text style={styles.label}>跟进对象</Text>
          <Text numberOfLines={1} style={styles.name}>
            {lead.customerName}
          </Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.label}>跟进记录</Text>
          <HeldButton
            label="按住录音"
            onPress={start}
            onRelease={() => stop(false)}
            style={[styles.record, isListening && styles.recording]}
          >
            <Icon iconCode={glyphs.microphone} style={styles.recordGlyph} />
            <Text style={styles.recordText}>{isListening ? '松开结束' : '按住录音'}</Text>
          </HeldButton>
        </View>
        <NotesRow
          placeholder="请填写跟进信息"
          maxLength={MOST}
          value={text}
          onChange={(typed) => {
            edit(typed);
            setText(typed);
          }}
          looks={{ box: styles.text }}
        />
        <NextFollowTimePicker
          lastFollowTime={nextTime}
          setLastFollowTime={(time) => onChange({ nextTime: time })}
        />
      </FieldScroll>
      <Button title="确定" size="foot" onPress={() => finish(confirm)} style={styles.confirm} />
    </View>
  );
}

const { space, font, background, radius, height } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    paddingBottom: space.edge + viewStyle.bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  head: { height: height.bar, alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    right: 0,
    width: height.bar,
    height: height.bar,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeGlyph: { fontSize: 16, color: font.color.c999 },
  // Scrolls where a keyboard leaves little room.
  entry: { flexGrow: 0, flexShrink: 1 },
  row: {
    height: height.bar,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.edge,
  },
  label: { ...viewStyle.text.body, color: font.color.c666 },
  name: { ...viewStyle.text.body, flexShrink: 1, marginLeft: space.edge },
  record: {
    height: height.rowButton,
    flexDirection: 'row',
    gap: space.line,
    paddingHorizontal: space.edge,
    borderWidth: 1,
    borderColor: font.color.main,
    borderRadius: height.rowButton / 2,
  },
  recording: { backgroundColor: background.mainThemeColor10 },
  recordGlyph: { fontSize: 14, color: font.color.main },
  recordText: { ...viewStyle.text.body, color: font.color.main },
  text: { minHeight: 100 },
  confirm: { marginTop: space.edge, marginHorizontal: space.edge },
});
