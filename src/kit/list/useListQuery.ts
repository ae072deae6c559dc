import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useNewest } from '../useNewest';
import { isSameRecord } from './isSameRecord';
import type { DefaultListViewHandle } from './PagedList';
import type { PageResult } from './pageQuery';

type Answer<Row> = Partial<PageResult<Row>> | null | undefined;

/**
 * Feeds a `DefaultListView` from a request: pass it what this returns.
 *
 *     const pages = useListQuery({ state, name }, (pageNum) =>
 *       request.post(path, { pageNum, pageSize: 10, state, name }),
 *     );
 *     <DefaultListView {...pages} renderItem={...} />
 *
 * When the filters change, even during a load, the list is emptied and asked
 * anew at once, and what still comes for the old ones is dropped. `onAnswer`
 * gets each answer that the list has taken, `onFailure` each failure.
 */
export function useListQuery<Row>(
  filters: unknown,
  ask: (page: number) => Promise<Answer<Row>>,
  onAnswer?: (answer: Answer<Row>, page: number) => void,
  onFailure?: (failure: unknown) => void,
) {
  const list = useRef<DefaultListViewHandle<Row>>(null);
  const newest = useNewest();
  const latest = useRef({ ask, onAnswer, onFailure });
  useLayoutEffect(() => {
    latest.current = { ask, onAnswer, onFailure };
  });

  const loadData = useCallback(
    (page: number) => {
      newest(latest.current.ask(page), page).then(
        (answer) => {
          list.current?.setData(answer?.dataList, answer?.pageNum ?? page, answer?.totalCount);
          latest.current.onAnswer?.(answer, page);
        },
        (failure) => {
          list.current?.setData(null, page);
          latest.current.onFailure?.(failure);
        },
      );
    },
    [newest],
  );

  const asked = useRef(filters);
  useEffect(() => {
    if (isSameRecord(asked.current, filters)) return;
    asked.current = filters;
    list.current?.cleanListView();
    list.current?.onRefresh();
  });

  return { ref: list, loadData };
}
