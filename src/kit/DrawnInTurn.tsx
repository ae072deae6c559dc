import { startTransition, useEffect, useState, type ReactElement } from 'react';

/** More than a phone shows at once. */
const STEP = 40;

/** How many of `count` things are to be drawn: `step` of them at once, the others while nobody waits. */
export function useDrawnInTurn(count: number, step: number): number {
  const [drawn, setDrawn] = useState(step);
  const isPart = drawn < count;
  useEffect(() => {
    if (isPart) startTransition(() => setDrawn(drawn + step));
  }, [isPart, drawn, step]);
  return drawn;
}

/**
 * Draws the first chips or rows at once and the others bit by bit, so that a choice of hundreds
 * opens, and closes, as fast as one of ten.
 */
export const DrawnInTurn = ({ children }: { children: ReactElement[] }) =>
  children.slice(0, useDrawnInTurn(children.length, STEP));
