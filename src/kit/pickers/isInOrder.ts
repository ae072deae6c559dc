import { dayjs } from '../../services/values/dates';
import { MessageTips } from '../../services/feedback/MessageTips';

type Day = Parameters<typeof dayjs>[0];

/**
 * Whether a chosen period can be taken: one that ends before it starts is refused
 * in words. A side that is missing, or no date, is no bound.
 */
export function isInOrder(start: Day, end: Day, refusal = '结束时间不能早于开始时间'): boolean {
  if (!start || !end || !dayjs(end).isBefore(start)) return true;
  MessageTips.showTips(refusal);
  return false;
}
