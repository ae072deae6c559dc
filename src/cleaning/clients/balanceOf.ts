import type { OfflineAccount } from './records';

/** What a client can still spend, in fen; not known before the account was read. */
export const balanceOf = (account?: OfflineAccount | null): number | undefined =>
  account === undefined
    ? undefined
    : Number(account?.balance ?? Number(account?.principal ?? 0) + Number(account?.giveCash ?? 0));
