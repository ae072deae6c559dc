import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import { createFollow } from '../api';

/** Leaves a note at a lead that its customer was phoned. Nobody waits for it. */
export const noteCall = (clueId: Id): void =>
  void createFollow({ clueId, content: '拨打了电话' }).catch(() =>
    MessageTips.showTips('添加失败,请稍后重试'),
  );
