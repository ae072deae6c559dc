import { useCallback, useEffect, useRef } from 'react';

/**
 * Milliseconds in which a sheet has gone: an iPhone opens no other window before that. Nobody needs
 * to wait any more once the toolkit does so itself.
 */
export const SHEET_GOES = 500;

/** Takes a step after so many milliseconds, unless its owner has gone by then. */
export function useLater() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, []);
  return useCallback(
    (step: () => void, delay: number) => void timers.current.add(setTimeout(step, delay)),
    [],
  );
}
