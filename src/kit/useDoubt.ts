import { useRef, useState } from 'react';
import { isWanted } from '../services/confirm';
import { findOpen, keepOpen, settle, whenKnown, type Matter } from '../services/ledger';
import { useLatest } from './useLatest';

export interface DoubtOptions<Args extends unknown[]> {
  /**
   * What is sent, and for whom, as in `['interview', leadId, workerIds]`: after a lost answer the
   * same is not sent again unasked, nor from a screen that was opened anew. Without it that holds
   * for this button, and the row it belongs to.
   */
  what?: (...args: Args) => Matter;
  /** What was typed for it. A correction of what got no answer is still the same. */
  typed?: object;
}

const AGAIN = '上次提交可能已经成功，再次提交可能会重复。确定再次提交吗？';

/** The record's id, or the id or name itself: a doubt about one leaves the others alone. */
export const idOf = (given: unknown) =>
  given instanceof Object ? (given as { id?: unknown }).id : given;

/** Tells the buttons of this run of the app from those of an earlier one. */
const started = Date.now();
let buttons = 0;

/**
 * The doubt whether something was made whose answer was lost: before the same is sent again, the
 * user is asked.
 */
export function useDoubt<Args extends unknown[]>({ what, typed }: DoubtOptions<Args>) {
  const [button] = useState(() => `${started} ${++buttons}`);
  useState(whenKnown);
  /** What was typed for the first try that got no answer. */
  const unanswered = useRef<object>(undefined);

  const matterOf = (args: Args) => [
    ...(what?.(...args) ?? [button, idOf(args[0])]),
    unanswered.current ?? typed,
  ];
  const isInDoubt = useLatest((...args: Args) => !!findOpen(matterOf(args)));
  const mayGoOut = useLatest(async (...args: Args): Promise<boolean> => {
    if (!isInDoubt(...args)) return true;
    const isAgreed = await isWanted(AGAIN, '再次提交');
    if (isAgreed) settle(matterOf(args));
    return isAgreed;
  });
  /** Told of each send before it goes out, since the app may end meanwhile; gives what is told of its end. */
  const noteSent = useLatest((...args: Args) => {
    const matter = matterOf(args);
    keepOpen(matter);
    return (isUnknown: boolean) => {
      if (isUnknown) unanswered.current ??= typed;
      else {
        unanswered.current = undefined;
        settle(matter);
      }
    };
  });
  return { isInDoubt, mayGoOut, noteSent };
}
