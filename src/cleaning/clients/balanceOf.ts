import type { OfflineAccount } from './records';

/** What a client can still spend, in fen. */
export const balanceOf = (account?: OfflineAccount | null): number =>
  Number(account?.balance ?? Number(account?.principal ?? 0) + Number(account?.giveCash ?? 0));
