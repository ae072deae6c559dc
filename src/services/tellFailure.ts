import { failureOf, type Failure } from './failure';
import { MessageTips } from './MessageTips';

/**
 * Tells the user why something has failed, unless he knows, and gives the failure to be thrown
 * on. `words` are told in place of its own.
 */
export function told(thrown: unknown, words?: string): Failure {
  const failure = failureOf(thrown);
  if (failure.isUnheard) return failure;
  if (words !== undefined || !failure.isTold) MessageTips.showTips(words ?? failure.message);
  failure.isTold = true;
  return failure;
}

export const tellFailure = (thrown: unknown): void => void told(thrown);
