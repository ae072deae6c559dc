/*
 * Colleagues work on the same records, so a screen asks its questions again at each
 * return to it. What is in front asks them again after each change that this phone has
 * made, too, as soon as the back end's lists know of it.
 */

/** Milliseconds after which the back end's lists know of a change. */
const SETTLING = 1000;

/** Asks again what was asked before the last change. Silently, where the user was told just now that something has failed. */
type Refetch = (isSilent: boolean) => void;

let changes = 0;
let changedAt = -Infinity;
let settling: ReturnType<typeof setTimeout> | undefined;
const refetchers = new Set<Refetch>();

/** Grows whenever answers that were asked for before may be stale. */
export const changesSoFar = (): number => changes;

/** Runs when what is in front may be stale. */
export function onRefetch(refetch: Refetch): () => void {
  refetchers.add(refetch);
  return () => void refetchers.delete(refetch);
}

/** Whatever was asked until now is asked again: what is in front at once, the rest when it is back there. */
export function refetchAll(isSilent = false): void {
  changes++;
  refetchers.forEach((refetch) => refetch(isSilent));
}

/** Whether the back end's lists may not know of the last change yet. What is in front is asked again soon. */
export const isSettling = (): boolean => Math.abs(Date.now() - changedAt) < SETTLING;

/** Something was changed. Requests tell it by themselves, refused ones as well: the record may be no longer as it was shown. */
export function noteChange(isRefused = false): void {
  changes++;
  changedAt = Date.now();
  clearTimeout(settling);
  settling = setTimeout(refetchAll, SETTLING, isRefused);
}
