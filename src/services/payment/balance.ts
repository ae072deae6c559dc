import { silentFailure } from '../failure';
import { ask } from '../request/request';
import type { Sent } from '../request/sent';

/** What is on the company's account, in fen. */
export async function queryBalance(): Promise<number | null | undefined> {
  const answer = await ask<Sent<{ balance: number }> | null>('/b/acct/queryPlatformBalance', {});
  // Nothing told: the balance stays as it is known.
  if (!answer) throw silentFailure();
  return answer.balance;
}
