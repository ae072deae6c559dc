import { isSame } from '../services/values/isSame';
import { stillAs } from '../services/request/stillAs';
import { queryClue } from '../shared/lead/api';
import { getClueStateColorAndText } from '../shared/lead/clueState';
import type { ClueInfo } from '../shared/lead/records';

const factsOf = ({ state, dealUserId }: ClueInfo) => [String(state), String(dealUserId ?? '')];

/**
 * Lets a lead be put into another state, or deleted, only while its state and its owner are as the
 * user has `seen` them. Otherwise he is told how they are by now, and `what` has come of his wish.
 * One that was opened by its id alone he has not seen.
 */
export async function stillSeen(
  seen: ClueInfo | null | undefined,
  what: string,
  /** The state that it is to have. */
  next?: number | string,
  onChanged?: (now: ClueInfo) => void,
): Promise<void> {
  if (!seen?.state) return;
  const changed = (now: ClueInfo) => {
    onChanged?.(now);
    const { text } = getClueStateColorAndText(now.state);
    const changes = [
      !isSame(now.state, seen.state) && `状态已改为${text}`,
      factsOf(now)[1] !== factsOf(seen)[1] && `归属已改为${now.dealUserName || '暂无'}`,
    ];
    return `客户${changes.filter(Boolean).join('，')}，${what}`;
  };
  const wanted = next ? { ...seen, state: Number(next) } : undefined;
  await stillAs<ClueInfo>(seen, () => queryClue(seen.id), factsOf, changed, wanted);
}
