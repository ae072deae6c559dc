import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Pages } from '../../../kit/list/usePages';
import { useAskToLeave } from '../../../kit/leaving/useAskToLeave';
import { useDictation } from '../../../kit/useDictation';
import { useSend } from '../../../kit/sending/useSend';
import type { Failure } from '../../../services/failure';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { Navigation } from '../../../services/navigation/navigation';
import { given } from '../../../services/request/envelope';
import type { Id } from '../../../services/request/sent';
import { stillAs } from '../../../services/request/stillAs';
import { addFollowUp, queryStudent } from '../api';
import { followStateOf } from '../followStates';
import type { FollowEntry, StudentRow } from '../records';
import { WriteFollowPanel, type NextTime, type WrittenEntry } from './WriteFollowPanel';

/** Whom an entry is about, and the latest one about her. */
interface Followed {
  id?: Id | null;
  /** Missing where the screen shows nobody else. */
  studentName?: string | null;
  followState?: number | null;
  followContent?: string | null;
  followTime?: number | null;
}

const stateIn = ({ followState }: Followed) => Number(followState ?? 0);

interface Draft {
  content: string;
  next?: NextTime;
  /** Chosen for an entry that has failed. */
  followState?: number;
  /** What was known of the student when this very text first went out, and failed. */
  sentTo?: Followed;
}

const nothing: Draft = {
  content: '',
  next: undefined,
  followState: undefined,
  sentTo: undefined,
};

/** Whether an entry is there that seemed to have failed, since only its answer was lost. */
const isThere = ({ content, sentTo }: Draft, now: Followed = {}) =>
  !!sentTo && now.followContent === content && now.followTime !== sentTo.followTime;

interface FollowPanelOptions {
  failed?: (failure: Failure) => string;
  /** The panel listens at first. */
  speaks?: boolean;
  /** Whom all entries are about, where one may be spoken before the panel is open. */
  id?: Id;
  /** What the screen knows by now: a colleague may have changed it under the open panel. */
  studentOf?: (id: Followed['id']) => Followed | null | undefined;
}

/** For lists of students. */
export const fromRows = ({ rows }: Pick<Pages<StudentRow>, 'rows'>): FollowPanelOptions => ({
  failed: (failure) => `写跟进失败,请稍后重试,${failure.message}`,
  speaks: true,
  studentOf: (id) => rows.find((row) => row.id === id),
});

/**
 * Follow-ups of students, typed or spoken:
 *
 *     const { write, followPanel } = useFollowPanel(() => pages.renew(true));
 *
 * The screen draws `followPanel` last. What was written for one student survives
 * a cancel, and a failure brings it back; it never stands under another's name.
 */
export function useFollowPanel(
  onStored: (student: Followed, entry: FollowEntry) => void,
  { failed, speaks = false, id: only, studentOf }: FollowPanelOptions = {},
) {
  const [held, setHeld] = useState<Followed>({ id: only });
  const known = studentOf?.(held.id) ?? undefined;
  const student = { ...held, followState: known?.followState ?? held.followState };
  const [isOpen, setOpen] = useState(false);
  const [speakMode, setSpeakMode] = useState(speaks);
  const [drafts, setDrafts] = useState<Record<Id, Draft>>({});
  const key = student.id ?? '';
  const draft = drafts[key] ?? nothing;
  const { content, next, followState } = draft;
  const enter = (fields: Partial<Draft>) =>
    setDrafts((all) => ({ ...all, [key]: { ...nothing, ...all[key], ...fields } }));
  // The next entry would be written behind it.
  if (!isOpen && isThere(draft, known)) enter(nothing);
  const setContent = (text: string) => enter({ content: text, sentTo: undefined });
  const back = useAskToLeave(useNavigation<Navigation>(), {
    texts: Object.values(drafts).flatMap((each) => each.content || []),
  });
  const dictation = useDictation(content, Infinity, setContent);
  const { send } = useSend({
    async send(followed: Followed, entry: WrittenEntry): Promise<FollowEntry> {
      const { id } = followed;
      const now: Followed = given(await queryStudent(id ?? ''));
      if (entry.followState !== undefined) {
        const changed = () => {
          // Her row may have left the list.
          setHeld({ ...followed, followState: now.followState });
          return `学员状态已改为${followStateOf(now.followState).text}，请核对后再提交`;
        };
        await stillAs(followed, async () => now, stateIn, changed, entry);
      }
      const whole = { ...entry, followState: entry.followState ?? now.followState ?? 0 };
      await addFollowUp({ ...whole, id });
      return whole;
    },
    failed,
    stays: true,
    what: ({ id }) => ['student follow', id],
    typed: (_, { followContent }) => ({ followContent }),
    next: (entry, followed) => onStored(followed, entry),
  });

  function write(chosen: Followed) {
    // Late words belong to whom they were said about.
    if (chosen.id !== student.id) dictation.end();
    setHeld((last) => (last.id === chosen.id ? last : chosen));
    setOpen(true);
  }
  function cancel() {
    // The button goes without being released.
    if (dictation.isListening) dictation.stop(false);
    // Nor is anything published that still waits for its last words.
    else dictation.end();
    setOpen(false);
  }
  async function follow(written: WrittenEntry) {
    dictation.end();
    setOpen(false);
    enter(nothing);
    if (!written.followContent.trim()) return MessageTips.showTips('请输入跟进内容');
    const entry = { ...written, followState: written.followState ?? followState };
    if (await send(student, entry)) return;
    enter({
      content: entry.followContent,
      next,
      followState: entry.followState,
      sentTo: draft.sentTo ?? known,
    });
    write(student);
  }

  return {
    write,
    dictation,
    speakMode,
    setSpeakMode,
    /** The way back, for a screen that draws its own header. */
    back,
    /** Stores an entry that was not written in the panel. */
    send,
    followPanel: (
      <WriteFollowPanel
        visible={isOpen}
        speakMode={speakMode}
        onSpeakMode={setSpeakMode}
        student={student.studentName}
        content={content}
        onContent={(text) => {
          dictation.edit(text);
          setContent(text);
        }}
        dictation={dictation}
        next={next}
        onNext={(time) => enter({ next: time })}
        followState={followState ?? stateIn(student)}
        onCancel={cancel}
        onFollow={follow}
      />
    ),
  };
}
