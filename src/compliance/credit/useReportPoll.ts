import { useCallback, useRef, useState } from 'react';
import { useLatest } from '../../kit/useLatest';
import { useLater } from '../../kit/time/useLater';
import { useNewest } from '../../kit/loading/useNewest';
import { queryReport } from './api';
import { hasItems, isPaid, type CreditReport } from '../../shared/credit/records';
import type { Failure } from '../../services/failure';
import { tellFailure } from '../../services/feedback/tellFailure';

const AGAIN = 2000;

/**
 * Asks for a report until its checks are done or the screen is left. A failure
 * ends it too, and leaves a `retry`; so does one that is not paid yet, for which
 * the user may ask `again`.
 */
export function useReportPoll(
  onReport: (report: CreditReport, idCard: string | null | undefined) => void,
) {
  const take = useLatest(onReport);
  const later = useLater();
  const newest = useNewest();
  const run = useRef(0);
  const [ways, setWays] = useState<{ retry?: () => void; again?: () => void }>({});
  const poll = useCallback(
    (code: string, idCard?: string | null) => {
      const mine = ++run.current;
      function ask() {
        if (mine !== run.current) return;
        setWays({});
        newest(queryReport({ code, idCard })).then(
          (report) => {
            if (!isPaid(report)) return setWays({ again: ask });
            take(report, idCard);
            if (!hasItems(report)) later(ask, AGAIN);
          },
          (failure: Failure) => {
            if (failure.isStale) return;
            tellFailure(failure);
            setWays({ retry: ask });
          },
        );
      }
      ask();
    },
    [later, newest, take],
  );
  return { poll, ...ways };
}
