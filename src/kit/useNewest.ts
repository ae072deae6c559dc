import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Lets the newest query win where neither `useLoad` nor `usePages` asks. Each
 * request passes through the returned function:
 *
 *     const newest = useNewest();
 *     const load = () => newest(request.post(path, filter)).then(setRecord, setFailure);
 *
 * An answer that a newer query has overtaken, or that finds its screen gone,
 * is dropped: the promise stays open and nothing that waits for it runs.
 * Loads that do not replace each other take a hook each.
 */
export function useNewest() {
  const newest = useRef(0);
  const isGone = useRef(false);

  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  return useCallback(<Answer>(answer: Promise<Answer>): Promise<Answer> => {
    const query = ++newest.current;
    return new Promise((resolve, reject) => {
      const isNewest = () => query === newest.current && !isGone.current;
      answer.then(
        (value) => isNewest() && resolve(value),
        (error) => isNewest() && reject(error),
      );
    });
  }, []);
}
