import type { Id, Sent } from '../../services/request/sent';

export type OrderCounts = Sent<{
  totalNum: number;
  unpaidNum: number;
  paidNum: number;
  completedNum: number;
  cancelledNum: number;
  newNum: number;
}>;

/** A place where orders come from, as the shop names it. */
export interface OrderSource {
  id: Id;
  content?: string | null;
}
