import { globalValueConfig } from './globalValueConfig';
import type { RequestError } from './request/envelope';

/**
 * What `ask` finds out about the user who is logged in. When another login has
 * taken the place of the one that asked, the answer is about somebody else: it
 * is dropped and asked anew. After a logout it is a failure.
 */
export async function ofPresentLogin<T>(ask: () => Promise<T>): Promise<T> {
  const { token } = globalValueConfig;
  const answer = await ask();
  // Without a token the request itself has fetched the first one.
  if (!token || token === globalValueConfig.token) return answer;
  if (globalValueConfig.token) return ofPresentLogin(ask);
  throw {
    message: '当前登录凭证已经失效请退出重新登录',
    rescode: 202,
  } satisfies RequestError;
}

/** `ask` for many at once: whoever calls while an answer is awaited gets the same one. */
export function askedOnce<T>(ask: () => Promise<T>): () => Promise<T> {
  let awaited: Promise<T> | undefined;
  return () => (awaited ??= ask().finally(() => (awaited = undefined)));
}
