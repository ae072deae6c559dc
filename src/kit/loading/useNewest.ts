import { useCallback, useRef } from 'react';
import { staleFailure } from '../../services/failure';
import { useIsGone } from '../useIsGone';

/**
 * Lets the newest query win where neither `useLoad` nor `usePages` asks. Each
 * request passes through the returned function:
 *
 *     const newest = useNewest();
 *     const load = () => newest(ask(path, filter)).then(setRecord, setFailure);
 *
 * An answer or a failure that a newer query has overtaken, or that finds its screen
 * gone, is dropped: a `staleFailure` comes in its place, of which nothing is told or shown.
 * Loads that do not replace each other take a hook each.
 */
export function useNewest() {
  const newest = useRef(0);
  const isGone = useIsGone();
  return useCallback(
    async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
      const query = ++newest.current;
      await answer.catch(() => {});
      if (query !== newest.current || isGone()) throw staleFailure();
      return answer;
    },
    [isGone],
  );
}
