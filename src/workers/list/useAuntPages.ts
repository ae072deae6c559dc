import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import type { PageResult } from '../../kit/list/pageQuery';
import { useNewest } from '../../kit/useNewest';
import { request } from '../../services/request/request';
import type { AuntRecord } from '../records';

type Answer = Partial<PageResult<AuntRecord>> | null;

interface AuntPages {
  rows: readonly AuntRecord[];
  pageNum: number;
  totalCount: number;
  /** The page that is awaited: the first or a further one. */
  loading?: 'first' | 'next';
  hasFailed: boolean;
  /** The query that the rows answer. */
  query?: object;
}

/** Before the first answer. */
const nothing: AuntPages = {
  rows: [],
  pageNum: 0,
  totalCount: 0,
  loading: 'first',
  hasFailed: false,
};

function taken(held: AuntPages, answer: Answer, page: number, query: object): AuntPages {
  const dataList = answer?.dataList ?? [];
  const totalCount = answer?.totalCount ?? 0;
  const found = { pageNum: answer?.pageNum ?? page, totalCount, hasFailed: false, query };
  if (page === 0) return { ...found, rows: dataList };
  // What was entered since has moved rows on to this page.
  const heldIds = new Set(held.rows.map(({ id }) => id));
  const added = dataList.filter(({ id }) => !heldIds.has(id));
  return {
    ...found,
    rows: added.length ? [...held.rows, ...added] : held.rows,
    // An empty page is the end, whatever the count says.
    totalCount: dataList.length ? totalCount : held.rows.length,
  };
}

/**
 * The company's workers, page by page. Each new `query` is asked at once, and
 * what still comes for the older one is dropped.
 */
export function useAuntPages(query: object) {
  const [pages, setPages] = useState(nothing);
  const isLoading = useRef(false);
  const newest = useNewest();

  const load = useLatest((page: number) => {
    isLoading.current = true;
    setPages((held) => ({ ...held, loading: page === 0 ? 'first' : 'next' }));
    newest(request.post<Answer>('/b/aunt/list', { ...query, pageNum: page }), page).then(
      (answer) => {
        isLoading.current = false;
        setPages((held) => taken(held, answer, page, query));
      },
      () => {
        isLoading.current = false;
        setPages((held) => ({
          ...(held.query === query ? held : nothing),
          loading: undefined,
          hasFailed: true,
        }));
      },
    );
  });
  useEffect(() => load(0), [load, query]);

  return {
    ...pages,
    /** Whether page 0 was asked: not while another page is awaited. */
    refresh: useCallback(() => {
      if (isLoading.current) return false;
      load(0);
      return true;
    }, [load]),
    loadMore: useLatest(() => {
      if (!isLoading.current && pages.rows.length < pages.totalCount) load(pages.pageNum + 1);
    }),
    /** Takes the rows away until the next answer. */
    clear: useCallback(() => setPages(nothing), []),
  };
}
