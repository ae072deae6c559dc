import { useDeferredValue, type ReactElement } from 'react';

/** More than a phone shows at once. */
const FIRST = 40;

/**
 * Draws the first chips or rows at once and the others while nobody waits, so that a choice of
 * hundreds opens, and closes, as fast as one of ten.
 */
export function DrawnInTurn({ children }: { children: ReactElement[] }) {
  const drawn = useDeferredValue(children.length, 0);
  return children.slice(0, Math.max(drawn, FIRST));
}
