/*
 * Asks the backend for an invite activity, its links, its sums and its invited companies. Each
 * function only pairs a path with a body and returns what `ask` gives. The types allow null for
 * the first three answers, so callers have to cope with an activity that has no data.
 */
import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { ActivityInfo, InviteeRecord, InviteStatistics } from '../../shared/activity/records';

export const queryActivity = (id: Id) => ask<ActivityInfo | null>('/b/activity/query', { id });

/** The page that invites, and a picture with its code. */
export type InvitationLinks = Sent<{ linkUrl: string; qrCodeUrl: string }>;

export const queryLinks = (id: Id) => ask<InvitationLinks | null>('/b/activity/actionUrl', { id });

/** 1 for this period, 2 for all before. */
export type InviteType = 1 | 2;

export const queryStatistics = (id: Id, type: InviteType) =>
  ask<InviteStatistics | null>('/b/activity/statistics', { id, type });

/**
 * The first page is `pageNum` 0, not 1.
 */
export const queryInvitees = (query: { id: Id; type: InviteType; pageNum: number }) =>
  ask<Page<InviteeRecord>>('/b/activity/inviterRecord', query);
