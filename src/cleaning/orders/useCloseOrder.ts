import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import { closeOrder, queryOrder } from './api';
import type { CleaningOrder } from './records';
import { CLOSED } from './orderStates';

/**
 * Closes orders. One that is closed shows so at once, and offers nothing that
 * would be refused; what else has changed in it follows.
 */
export function useCloseOrder(change: (id: Id, fields: Partial<CleaningOrder>) => void) {
  const { send } = useSend(closeOrder, { done: '操作成功', stays: true }, (_, id) => {
    change(id, { combineState: CLOSED });
    queryOrder(id).then(
      (order) => order && change(id, order),
      (failure) => MessageTips.showTips(failureText(failure)),
    );
  });
  return send;
}
