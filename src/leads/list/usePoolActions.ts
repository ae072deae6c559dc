import { me } from '../../services/session';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import { assignClue } from '../api';
import { ClueState } from '../../shared/lead/clueState';
import type { ClueInfo } from '../../shared/lead/records';
import { createClueFollow } from '../../shared/lead/api';

/** What may be done with a lead that belongs to nobody any more. */
export function usePoolActions(navigation: Pick<Navigation, 'navigate'>, onDone: () => void) {
  const { send: take } = useSend(
    ({ id }: { id: Id }) =>
      createClueFollow({
        clueId: id,
        clueState: ClueState.waiting,
        followUserId: me().id,
        content: `线索归属变更为${me().name ?? ''}`,
      }),
    { failed: '添加失败,请稍后重试', stays: true },
    onDone,
  );
  const { send: assign } = useSend(assignClue, { stays: true }, onDone);

  return {
    takeOver(id: Id, dealUserId: Id | null | undefined) {
      const isOwn = !!dealUserId && isSame(dealUserId, me().id);
      if (isOwn) MessageTips.showTips('不能分配给当前归属员工');
      else void take({ id });
    },
    chooseOwner: ({ id }: ClueInfo) =>
      pageTool.navigate(navigation, 'StaffSelect', {
        callback: ([employee]) => {
          if (employee) void assign(id, employee.id);
        },
      }),
  };
}
