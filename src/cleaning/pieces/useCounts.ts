import { useEffect, useRef, useState } from 'react';
import { isSameRecord } from '../../kit/list/isSameRecord';
import { useNewest } from '../../kit/useNewest';

/**
 * What each filter would find, counted for each new query. Counts help to
 * choose: they stay as they were when the newer ones do not come. Those are
 * asked again with the next drawing, as when the list beside them is refreshed.
 */
export function useCounts<Query, Counts extends object>(
  query: Query,
  ask: (query: Query) => Promise<Counts | null>,
  first: Partial<Counts> = {},
): Partial<Counts> {
  const [counts, setCounts] = useState(first);
  const newest = useNewest();
  const asked = useRef<Query>(undefined);
  useEffect(() => {
    if (isSameRecord(asked.current, query)) return;
    asked.current = query;
    newest(ask(query)).then(
      (answer) => setCounts(answer ?? {}),
      () => {
        asked.current = undefined;
      },
    );
  });
  return counts;
}
