import { failureOf, type Failure } from './failure';
import { MessageTips } from './MessageTips';

/** What the user reads. A change without an answer may have been made: `check` tells how he finds out. */
export const wordsOf = ({ lostChange, message }: Failure, check = '请先核对'): string =>
  lostChange ? `未收到结果，${check}` : message;

/**
 * Tells the user why something has failed, unless he knows, and gives the failure to be thrown
 * on. `words` are told in place of its own.
 */
export function told(thrown: unknown, words?: string): Failure {
  const failure = failureOf(thrown);
  if (failure.isUnheard || failure.isStale) return failure;
  if (words !== undefined || !failure.isTold) MessageTips.showTips(words ?? wordsOf(failure));
  failure.isTold = true;
  return failure;
}

export const tellFailure = (thrown: unknown): void => void told(thrown);
