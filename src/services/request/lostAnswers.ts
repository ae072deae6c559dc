/*
 * A request without an answer was not refused: what it was to change may be changed.
 */

/** A change that may have been made although no answer came. */
interface LostChange {
  /** The records that it is about. */
  records: string;
  /** It leaves the same when it is sent again. */
  isRepeatable: boolean;
}

const unanswered = new WeakSet<object>();
const lostChanges = new WeakMap<object, LostChange>();

/** Marks the failure of a request to which no usable answer came. */
export function markUnanswered<Failure extends object>(failure: Failure): Failure {
  unanswered.add(failure);
  return failure;
}

/** Whether no usable answer came. */
export const isUnanswered = (failure: unknown): boolean => unanswered.has(failure as object);

/** Marks the failure of a change that may have been made all the same. */
export const noteLost = (failure: object, change: LostChange): unknown =>
  lostChanges.set(failure, change);

/** The change behind a failure, if it may have been made all the same. */
export const lostChange = (failure: unknown): LostChange | undefined =>
  lostChanges.get(failure as object);
