import { useEffect, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { countAunts, type AuntCounts } from '../api';
import { countQuery } from './auntListQuery';
import type { AuntListQuery } from '../../shared/worker/api';

/** The newest numbers that came: they stay while others are awaited, and over a failure. */
export function useAuntCounts(query: AuntListQuery) {
  const [counts, setCounts] = useState<AuntCounts>({});
  const newest = useNewest();

  const reload = useLatest(() => {
    newest(countAunts(countQuery(query))).then(
      (answer) => setCounts(answer ?? {}),
      (failure) => MessageTips.showTips(failureText(failure)),
    );
  });
  useEffect(reload, [reload, query]);

  return { counts, reload };
}
