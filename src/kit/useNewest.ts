import { useCallback, useLayoutEffect, useRef } from 'react';

/** Hands on the answer of a request while its query is the newest one. */
export type TakeNewest = <T>(answer: Promise<T>, page?: number) => Promise<T>;

/**
 * Lets the newest query win. A screen asks at once whenever a filter, tab or
 * search changes, and passes each request through the returned function:
 *
 *     const newest = useNewest();
 *     const load = () => newest(request.post(path, filter)).then(setRecord, setFailure);
 *
 * An answer that a newer query has overtaken, or that finds its screen gone,
 * is dropped: the promise stays open and nothing that waits for it runs.
 * A later `page` of a list belongs to the query whose page 0 was asked last.
 * Loads that do not replace each other take a hook each.
 */
export function useNewest(): TakeNewest {
  const newest = useRef(0);
  const isGone = useRef(false);

  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  return useCallback((answer, page = 0) => {
    if (page === 0) newest.current += 1;
    const query = newest.current;
    return new Promise((resolve, reject) => {
      const isNewest = () => query === newest.current && !isGone.current;
      answer.then(
        (value) => isNewest() && resolve(value),
        (error) => isNewest() && reject(error),
      );
    });
  }, []);
}
