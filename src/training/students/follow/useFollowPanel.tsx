import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAskToLeave } from '../../../kit/useAskToLeave';
import { useDictation } from '../../../kit/useDictation';
import { useSend } from '../../../kit/useSend';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import type { Navigation } from '../../../services/navigation';
import type { Id } from '../../../services/request/sent';
import { addFollowUp } from '../api';
import type { FollowEntry } from '../records';
import { WriteFollowPanel, type NextTime } from './WriteFollowPanel';

/** Whom an entry is about. */
interface Followed {
  id?: Id | null;
  followState?: number | null;
}

interface FollowPanelOptions {
  failed?: (failure: unknown) => string;
  /** The panel listens at first. */
  speaks?: boolean;
}

/** For lists of students. */
export const fromRows: FollowPanelOptions = {
  failed: (failure) => `写跟进失败,请稍后重试,${failureText(failure)}`,
  speaks: true,
};

/**
 * Follow-ups of students, typed or spoken:
 *
 *     const { write, followPanel } = useFollowPanel(() => pages.renew(true));
 *
 * The screen draws `followPanel` last. What is in it survives a cancel, and a
 * failure brings it back.
 */
export function useFollowPanel(
  onStored: (student: Followed, entry: FollowEntry) => void,
  { failed, speaks = false }: FollowPanelOptions = {},
) {
  const [student, setStudent] = useState<Followed>({});
  const [isOpen, setOpen] = useState(false);
  const [speakMode, setSpeakMode] = useState(speaks);
  const [content, setContent] = useState('');
  const [next, setNext] = useState<NextTime>();
  useAskToLeave(useNavigation<Navigation>(), { content });
  const dictation = useDictation(content, Infinity, setContent);
  const { send } = useSend(
    ({ id }: Followed, entry: FollowEntry) => addFollowUp({ ...entry, id }),
    { failed, stays: true },
    (_, ...stored) => onStored(...stored),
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
        followState={Number(student.followState ?? 0)}
        onCancel={cancel}
        onFollow={follow}
      />
    ),
  };
}
