/*
 * Offers two ways to give an ownerless lead an owner: the user takes it over, or picks an employee
 * for it. Both first ask for the lead's present state, then write, and on success report the id
 * through onGone so that the list can drop the row.
 */
import { me } from '../../services/login/session';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { stillAs } from '../../services/request/stillAs';
import { useSend } from '../../kit/sending/useSend';
import { assignClue } from '../api';
import { ClueState } from '../../shared/lead/clueState';
import type { ClueInfo } from '../../shared/lead/records';
import { createClueFollow, queryClue } from '../../shared/lead/api';
import { reasonOr } from '../../services/request/reasonOr';

/** A colleague may have taken it a minute ago. */
const stillInPool = (id: Id) =>
  stillAs<ClueInfo>(
    { id, state: ClueState.lapsed },
    () => queryClue(id),
    ({ state }) => Number(state),
    ({ dealUserName }) => `客户已由${dealUserName || '同事'}跟进`,
  );

/** What may be done with a lead that belongs to nobody any more. It then leaves the list by `onGone`. */
export function usePoolActions(navigation: Pick<Navigation, 'navigate'>, onGone: (id: Id) => void) {
  const { send: take } = useSend({
    send: async ({ id }: { id: Id }) => {
      // Must be awaited before the write: when this check rejects, the lines below do not run and
      // no follow-up is created for a lead that has moved on.
      await stillInPool(id);
      // Taking over is done by creating a follow-up in the user's name, with the lead set to
      // waiting, and not by assignClue.
      await createClueFollow({
        clueId: id,
        clueState: ClueState.waiting,
        followUserId: me().id,
        content: `线索归属变更为${me().name ?? ''}`,
      });
    },
    failed: reasonOr('添加失败,请稍后重试'),
    stays: true,
    // The id comes from what was sent, as the answer is not used.
    next: (_, { id }) => onGone(id),
  });
  const { send: assign } = useSend({
    send: async (id: Id, employeeId: Id) => {
      await stillInPool(id);
      await assignClue(id, employeeId);
    },
    stays: true,
    next: (_, id) => onGone(id),
  });

  return {
    takeOver(id: Id, dealUserId: Id | null | undefined) {
      // A lead without a former owner counts as not own and can be taken. If the user is that
      // owner, a tip is shown and nothing is sent.
      const isOwn = !!dealUserId && isSame(dealUserId, me().id);
      if (isOwn) MessageTips.showTips('不能分配给当前归属员工');
      else void take({ id });
    },
    chooseOwner: ({ id }: ClueInfo) =>
      pageTool.navigate(navigation, 'StaffSelect', {
        // The chooser hands back a list; its first entry is taken, and an empty list assigns
        // nobody.
        callback: ([employee]) => {
          if (employee) void assign(id, employee.id);
        },
      }),
  };
}
