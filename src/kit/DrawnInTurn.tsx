import { startTransition, useEffect, useState, type ReactElement } from 'react';

/** More than a phone shows at once. */
const STEP = 40;

/**
 * Draws the first chips or rows at once and the others bit by bit while nobody waits, so that a
 * choice of hundreds opens, and closes, as fast as one of ten.
 */
export function DrawnInTurn({ children }: { children: ReactElement[] }) {
  const [drawn, setDrawn] = useState(STEP);
  const isPart = drawn < children.length;
  useEffect(() => {
    if (isPart) startTransition(() => setDrawn(drawn + STEP));
  }, [isPart, drawn]);
  return children.slice(0, drawn);
}
