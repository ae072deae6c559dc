import type { Failure } from '../failure';

/*
 * Colleagues work on the same records, so a screen asks its questions again at each
 * return to it. What is in front asks them again after each change that this phone has
 * made, too, as soon as the back end's lists know of it.
 */

/** Milliseconds after which the back end's lists know of a change. */
const SETTLING = 1000;

/** When what could not be read is asked again after a change without an answer: the user looks there how it ended. */
const RETRIES = [4000, 14_000, 44_000];

/** Asks again what was asked before the last change, and what has failed. Of a change that failed the user was `told` just now. */
type Refetch = (told?: Failure) => void;

let changes = 0;
let changedAt = -Infinity;
let settling: ReturnType<typeof setTimeout>[] = [];
const refetchers = new Set<Refetch>();

/** Grows whenever answers that were asked for before may be stale. */
export const changesSoFar = (): number => changes;

/** Runs when what is in front may be stale. */
export function onRefetch(refetch: Refetch): () => void {
  refetchers.add(refetch);
  return () => void refetchers.delete(refetch);
}

/** Whatever was asked until now is asked again: what is in front at once, the rest when it is back there. */
export function refetchAll(told?: Failure): void {
  changes++;
  refetchers.forEach((refetch) => refetch(told));
}

/** Whether the back end's lists may not know of the last change yet. What is in front is asked again soon. */
export const isSettling = (): boolean => Math.abs(Date.now() - changedAt) < SETTLING;

/** Something was changed. Requests tell it by themselves, failed ones as well: the record may be no longer as it was shown. */
export function noteChange(failure?: Failure): void {
  changes++;
  changedAt = Date.now();
  settling.forEach(clearTimeout);
  const retry = () => refetchers.forEach((refetch) => refetch(failure));
  settling = [
    setTimeout(refetchAll, SETTLING, failure),
    ...(failure?.isUnanswered ? RETRIES.map((time) => setTimeout(retry, time)) : []),
  ];
}
