import { useState } from 'react';
import { useDictation } from '../../../kit/useDictation';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import type { Id } from '../../../services/request/sent';
import { useSend } from '../../../services/useSend';
import { addFollowUp } from '../api';
import type { FollowEntry } from '../records';
import { WriteFollowPanel, type NextTime } from './WriteFollowPanel';

/** What lists of students say of a failure. */
export const followFailed = (failure: unknown) => `写跟进失败,请稍后重试,${failureText(failure)}`;

/** Whom an entry is about. */
interface Followed {
  id?: Id | null;
  followState?: number | null;
}

/**
 * Follow-ups of students, typed or spoken:
 *
 *     const { write, followPanel } = useFollowPanel(({ id }) => pages.reread(id));
 *
 * The screen draws `followPanel` last. What is in it survives a cancel, and a
 * failure brings it back.
 */
export function useFollowPanel(
  onStored: (student: Followed) => void,
  failed?: (failure: unknown) => string,
) {
  const [student, setStudent] = useState<Followed>({});
  const [isOpen, setOpen] = useState(false);
  const [speakMode, setSpeakMode] = useState(true);
  const [content, setContent] = useState('');
  const [next, setNext] = useState<NextTime>();
  const dictation = useDictation(content, Infinity, setContent);
  const { send } = useSend(
    ({ id }: Followed, entry: FollowEntry) => addFollowUp({ ...entry, id }),
    { failed, stays: true },
    (_, sentFor) => onStored(sentFor),
  );

  function write(chosen: Followed) {
    setStudent(chosen);
    setOpen(true);
  }
  function cancel() {
    // The button goes without being released.
    if (dictation.isListening) dictation.stop(false);
    setOpen(false);
  }
  async function follow(entry: FollowEntry) {
    dictation.end();
    setOpen(false);
    setContent('');
    setNext(undefined);
    if (!entry.followContent.trim()) return MessageTips.showTips('请输入跟进内容');
    if (await send(student, entry)) return;
    setContent(entry.followContent);
    setNext(next);
    write({ ...student, followState: entry.followState });
  }

  return {
    write,
    dictation,
    speakMode,
    setSpeakMode,
    /** Stores an entry that was not written in the panel. */
    send,
    followPanel: (
      <WriteFollowPanel
        visible={isOpen}
        speakMode={speakMode}
        onSpeakMode={setSpeakMode}
        content={content}
        onContent={(text) => {
          dictation.end();
          setContent(text);
        }}
        dictation={dictation}
        next={next}
        onNext={setNext}
        followState={student.followState ?? 0}
        onCancel={cancel}
        onFollow={follow}
      />
    ),
  };
}
