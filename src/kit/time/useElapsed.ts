import { useEffect, useState } from 'react';

/** Turns true so many milliseconds after it has begun, for what is to come after the first drawing. */
export function useElapsed(milliseconds: number, hasBegun = true): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!hasBegun) return;
    const timer = setTimeout(() => setOver(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, hasBegun]);
  return isOver;
}
