import { isSame } from '../../../services/isSame';
import { yuanOf } from '../../../services/money';
import type { Id, Sent } from '../../../services/request/sent';

export type ActivityInfo = Sent<{
  id: Id;
  /** 2 while companies can take part. */
  state: number;
  activityPrizeVO: { prizeTarget: number; prizeInfoType: number; prizePrice: number }[];
}>;

export type PrizeRecord = Sent<{
  count: number | string;
  description: string;
  info: string;
  /** Page type of the screen on which the prize is used. */
  page: number | string;
}>;

export type PrizeInfo = Sent<{
  /** 1 when there are prizes to show. */
  prizeState: number;
  prizeList: PrizeRecord[];
}>;

export type PopupKind = 'invite' | 'prize';

export const isOpen = (activity?: ActivityInfo | null) => isSame(activity?.state, 2);

/** Yuan that a company gets for an invitation; empty when there is no such prize. */
export function invitationAmount(activity?: ActivityInfo | null): string {
  const prize = activity?.activityPrizeVO?.find(
    ({ prizeTarget, prizeInfoType }) => isSame(prizeTarget, 1) && isSame(prizeInfoType, 1),
  );
  return prize?.prizePrice ? yuanOf(prize.prizePrice) : '';
}
