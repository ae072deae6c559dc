import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import { createClueFollow } from '../api';

/** Leaves a note at a lead of what was done for it. Nobody waits for it. */
export const leaveNote = (clueId: Id, content: string): void =>
  void createClueFollow({ clueId, content }).catch(() =>
    MessageTips.showTips('添加失败,请稍后重试'),
  );

export const noteCall = (clueId: Id): void => leaveNote(clueId, '拨打了电话');
