const LAST_DAY = 10;

/**
 * Whether past business may still be changed: until the end of the 10th of the
 * month that follows, by the phone's clock.
 */
export function mayStillEdit(time?: number | string | null): boolean {
  if (!time) return false;
  const then = new Date(Number(time));
  const deadline = new Date(then.getFullYear(), then.getMonth() + 1, LAST_DAY, 23, 59, 59);
  return Date.now() < deadline.getTime();
}
