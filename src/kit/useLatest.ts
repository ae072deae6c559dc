import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * For what answers later, such as an upload or a dialog: a function that never
 * changes and calls `run` as it was at the newest drawing, with what the owner
 * holds then.
 */
export function useLatest<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const newest = useRef(run);
  useLayoutEffect(() => {
    newest.current = run;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
