import { useEffect } from 'react';

/** Tells the screen whether a panel holds a text that leaving would lose. */
export function useTellBegun(isBegun: boolean, onBegun?: (isBegun: boolean) => void): void {
  useEffect(() => {
    if (!isBegun) return undefined;
    onBegun?.(true);
    return () => onBegun?.(false);
  }, [isBegun, onBegun]);
}
