import type { OfflineAccount } from './records';

/** What a client can still spend, in fen; not known before the account was read. */
export function balanceOf(account?: OfflineAccount | null): number | undefined {
  if (account === undefined) return undefined;
  const { principal, giveCash, balance } = account ?? {};
  if (principal == null && giveCash == null) return Number(balance ?? 0);
  return Number(principal ?? 0) + Number(giveCash ?? 0);
}
