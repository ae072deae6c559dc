import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import type { Id, Sent } from '../../services/request/sent';

export type ActivityInfo = Sent<{
  id: Id;
  /** 2 while companies can take part. */
  state: number;
  /** What companies are told of its rules. */
  rule: string;
  activityPrizeVO: ActivityPrize[];
}>;

type ActivityPrize = Sent<{
  /** 1 for who invites, 2 for who is invited. */
  prizeTarget: number;
  prizeInfoType: number;
  /** fen */
  prizePrice: number;
  /** Companies that have to register for one prize. */
  inviteNum: number;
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

export const INVITER = 1;
export const INVITED = 2;

/** The gift pack for one of the two sides. */
export const prizeFor = (target: number, activity?: ActivityInfo | null) =>
  activity?.activityPrizeVO?.find(
    ({ prizeTarget, prizeInfoType }) => isSame(prizeTarget, target) && isSame(prizeInfoType, 1),
  );

/** Its worth in yuan; empty when there is no such prize. */
export function amountFor(target: number, activity?: ActivityInfo | null): string {
  const price = prizeFor(target, activity)?.prizePrice;
  return price ? yuanOf(price) : '';
}

/** Yuan that a company gets for an invitation. */
export const invitationAmount = (activity?: ActivityInfo | null) => amountFor(INVITER, activity);

/** A company that was invited: 0 is looked at, 2 was refused. */
export type InviteeRecord = Sent<{
  id: Id;
  name: string;
  auditState: number;
  addTime: number;
}>;

export type InviteStatistics = Sent<{ prizePrizeAmount: number; inviterNum: number }>;
