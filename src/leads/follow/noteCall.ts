import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import { createClueFollow } from '../api';

/** Leaves a note at a lead of what was done for it. The user does not wait for it. */
export const leaveNote = (clueId: Id, content: string, onLeft?: () => void): void =>
  void createClueFollow({ clueId, content }).then(onLeft, () =>
    MessageTips.showTips('添加失败,请稍后重试'),
  );

export const noteCall = (clueId: Id): void => leaveNote(clueId, '拨打了电话');
