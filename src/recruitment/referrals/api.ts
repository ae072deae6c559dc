import type { Page } from '../../services/request/page';
import { ask, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { AuntInviteRecord, AuntPossibleRecord, InviteRewardCount } from './records';

/** Who has signed up lately, in the back end's words. */
export const queryMessages = () => ask<string[] | null>('/b/auntpossible/queryMsgList', {});

export const queryApplicants = (query: { pageNum: number; onlyShowReview?: 1; phone?: string }) =>
  ask<Page<AuntPossibleRecord>>('/b/auntpossible/queryPageList', query);

export const queryReferrals = (query: {
  pageNum: number;
  inviteState?: 0;
  inviterAuntPhone?: string;
}) => ask<Page<AuntInviteRecord>>('/b/auntinvite/queryPageList', query);

export const queryReferral = (id: Id) =>
  ask<AuntInviteRecord | null>('/b/auntinvite/query', { id });

/** An approval gives the id of the résumé that is to be completed. */
export const reviewReferral = (id: Id, inviteState: 1 | 2) =>
  set<Sent<{ id: Id }> | null>('/b/auntinvite/updateInviteState', { id, inviteState });

export const markRewardPaid = (id: Id) => set('/b/auntinvite/updateRewardState', { id });

export const queryRewards = (inviterAuntPhone: string) =>
  ask<InviteRewardCount[] | null>('/b/auntinvite/getAllRewardCount', { inviterAuntPhone });

export const markAllRewardsPaid = (inviterAuntPhone: string) =>
  set('/b/auntinvite/giveAllReward', { inviterAuntPhone });
