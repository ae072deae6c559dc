import { inform } from './confirm';
import { failureOf, type Failure } from '../failure';
import { MessageTips } from './MessageTips';

/** What the user reads. A change without an answer may have been made: `check` tells how he finds out. */
export const wordsOf = ({ lostChange, message }: Failure, check = '请先核对'): string =>
  lostChange ? `网络不好，可能已经成功，${check}` : message;

/** Characters that are read at a glance. */
const SHORT = 20;
/** Milliseconds for longer words. */
const READING = 4000;

/** Characters of which a toast would be gone before they are read, such as a colleague's remark. */
const LONG = 60;

/** Shows why something has failed, for as long as it takes to read. */
export function tellWords(words: string): void {
  if (words.length > LONG) inform(words);
  else MessageTips.showTips(words, words.length > SHORT ? READING : undefined);
}

/**
 * Tells the user why something has failed, unless he knows, and gives the failure to be thrown
 * on. `words` are told in place of its own.
 */
export function told(thrown: unknown, words?: string): Failure {
  const failure = failureOf(thrown);
  if (failure.isUnheard || failure.isStale) return failure;
  if (words !== undefined || !failure.isTold) tellWords(words ?? wordsOf(failure));
  failure.isTold = true;
  return failure;
}

export const tellFailure = (thrown: unknown): void => void told(thrown);
