import type { Failure } from '../../services/failure';
import type { Id } from '../../services/request/sent';
import { told } from '../../services/feedback/tellFailure';
import { createClueFollow } from '../../shared/lead/api';
import { reasonOr } from '../../services/request/reasonOr';

/** Notes on their way: a second tap leaves no second one. */
const pending = new Set<string>();

/** Leaves a note at a lead of what was done for it. The user does not wait for it. */
export function leaveNote(clueId: Id, content: string): void {
  const note = `${clueId} ${content}`;
  if (pending.has(note)) return;
  pending.add(note);
  void createClueFollow({ clueId, content, picUrlList: [] })
    .finally(() => pending.delete(note))
    .catch((failure: Failure) => {
      // One that may stand there shows in the list, which is read again.
      if (!failure.lostChange) told(failure, reasonOr('添加失败,请稍后重试')(failure));
    });
}

export const noteCall = (clueId: Id): void => leaveNote(clueId, '拨打了电话');
