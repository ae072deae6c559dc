import { yuanOf } from '../../../services/money';
import type { Id } from '../../../services/request/sent';

export interface ActivityInfo {
  id: Id;
  /** 2 while companies can take part. */
  state: number;
  activityPrizeVO?: { prizeTarget: number; prizeInfoType: number; prizePrice?: number }[] | null;
}

export interface PrizeInfo {
  /** 1 when there are prizes to show. */
  prizeState: number;
  prizeList?: PrizeRecord[] | null;
}

export interface PrizeRecord {
  count: number | string;
  description?: string | null;
  info?: string | null;
  /** Page type of the screen on which the prize is used. */
  page: number | string;
}

export type PopupKind = 'invite' | 'prize';

export const isOpen = (activity?: ActivityInfo | null) => activity?.state === 2;

/** Yuan that a company gets for an invitation; empty when there is no such prize. */
export function invitationAmount(activity?: ActivityInfo | null): string {
  const prize = activity?.activityPrizeVO?.find(
    ({ prizeTarget, prizeInfoType }) => prizeTarget === 1 && prizeInfoType === 1,
  );
  return prize?.prizePrice ? yuanOf(prize.prizePrice) : '';
}
