import { ask, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** The page that a worker refers others by. */
export type InviteLinkInfo = Sent<{ url: string; qrCode: string }>;

export const queryInviteLink = (auntId: Id) =>
  ask<InviteLinkInfo | null>('/b/auntinvite/getInviteUrl', { id: auntId });

/** What a referral earns a worker, of the company's many settings. */
export type InviteSettings = Sent<{ auntInviteToggle: number; auntInviteReward: number }>;

export const queryInviteSettings = async () =>
  (await ask<InviteSettings | null>('/b/globalconfig/query', {})) ?? {};

export const saveInviteSettings = (settings: InviteSettings) =>
  set('/b/globalconfig/update', settings);
