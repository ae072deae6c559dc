import type { Failure } from '../../services/failure';
import type { Id } from '../../services/request/sent';
import { ofLogin } from '../../services/session';
import { told } from '../../services/tellFailure';
import { createClueFollow } from '../../shared/lead/api';
import { reasonOr } from '../reasonOr';

/** Notes on their way: a second tap leaves no second one. */
const pending = ofLogin(() => new Set<string>());

/** Leaves a note at a lead of what was done for it. The user does not wait for it. */
export function leaveNote(clueId: Id, content: string): void {
  const note = `${clueId} ${content}`;
  const own = pending();
  if (own.has(note)) return;
  own.add(note);
  void createClueFollow({ clueId, content, picUrlList: [] })
    .finally(() => own.delete(note))
    .catch((failure: Failure) => {
      // One that may stand there shows in the list, which is read again.
      if (!failure.lostChange) told(failure, reasonOr('添加失败,请稍后重试')(failure));
    });
}

export const noteCall = (clueId: Id): void => leaveNote(clueId, '拨打了电话');
