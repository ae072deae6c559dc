import type { Id, Sent } from '../../services/request/sent';

/** Somebody who wants to work for the company. */
export type AuntPossibleRecord = Sent<{
  id: Id;
  /** Of the résumé, once she is among the company's workers. */
  auntId: Id;
  name: string;
  phone: string;
  itemName: string;
  /** 1 to 4: how she has come. */
  addSource: number;
  addUserName: string;
  addTime: number;
  idcard: string;
  birthday: string;
  sex: string;
  age: number;
  nativePlace: string;
  otherContact: string;
}>;

/** Somebody whom one of the company's workers has referred. */
export type AuntInviteRecord = Sent<{
  id: Id;
  /** 0 to be reviewed, 1 approved, 2 refused */
  inviteState: number;
  /** 1 paid */
  rewardState: number;
  /** Fen. */
  reward: number;
  rewardTime: number;
  stateChangeTime: number;
  addTime: number;
  inviterAuntName: string;
  inviterAuntPhone: string;
}> & { auntPossibleVO?: Partial<AuntPossibleRecord> | null };

/** What a worker has earned by referrals, paid or unpaid. */
export type InviteRewardCount = Sent<{ rewardState: number; count: number; reward: number }>;
