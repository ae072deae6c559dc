import { useEffect, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import { countQuery, type AuntListQuery } from './auntListQuery';

type Answer = { totalCount?: number; followCount?: number; mineCount?: number } | null;

/** How many workers match in all, among the user's favourites, and of those the user entered. */
export function useAuntCounts(query: AuntListQuery) {
  const [counts, setCounts] = useState([0, 0, 0]);
  const newest = useNewest();

  const reload = useLatest(() => {
    newest(request.post<Answer>('/b/aunt/queryCount', countQuery(query))).then(
      (answer) =>
        setCounts([answer?.totalCount ?? 0, answer?.followCount ?? 0, answer?.mineCount ?? 0]),
      (failure) => MessageTips.showTips(failureText(failure)),
    );
  });
  useEffect(reload, [reload, query]);

  return { counts, reload };
}
