import { useEffect, useRef, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import type { PageResult } from '../../kit/list/pageQuery';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import type { RequestError } from '../../services/request/request';

type Id = number | string;
type Answer<Row> = (Partial<PageResult<Row>> & { pageSize?: number }) | null;
/** A load of the first page, or of the next one. */
type Load = 'first' | 'next';

interface PagedRows<Row> {
  rows: readonly Row[];
  totalCount: number;
  pageSize: number;
  nextPage: number;
  loading?: Load;
  /** The last load failed. */
  hasFailed: boolean;
}

interface PagedQuery<Row, Filter> {
  /** Each new record asks anew, also one with the same fields and one that comes during a load. */
  filter: Filter;
  ask: (pageNum: number, pageSize: number, filter: Filter) => Promise<Answer<Row>>;
  /** Shown after a failure in place of the back end's own words. */
  failureText?: string;
}

/** Before the first answer. */
const nothing = {
  rows: [],
  totalCount: 0,
  pageSize: 10,
  nextPage: 0,
  loading: 'first' as const,
  hasFailed: false,
};

function taken<Row extends { id: Id }>(
  held: PagedRows<Row>,
  answer: Answer<Row>,
  load: Load,
): PagedRows<Row> {
  const rows = answer?.dataList ?? [];
  const heldIds = new Set(held.rows.map(({ id }) => id));
  // What was added or deleted since moves rows to another page.
  const added = rows.filter(({ id }) => !heldIds.has(id));
  // New rows have the list look for its end again, so a page without any must not seem to bring some.
  const grown = added.length ? [...held.rows, ...added] : held.rows;
  return {
    rows: load === 'first' ? rows : grown,
    totalCount: answer?.totalCount ?? 0,
    pageSize: answer?.pageSize || held.pageSize,
    nextPage: (answer?.pageNum ?? (load === 'first' ? 0 : held.nextPage)) + 1,
    hasFailed: false,
  };
}

/** The rows of a plain list that covers the screen while it loads, and keeps them when a load fails. */
export function usePagedRows<Row extends { id: Id }, Filter>({
  filter,
  ask,
  failureText,
}: PagedQuery<Row, Filter>) {
  const [pages, setPages] = useState<PagedRows<Row>>(nothing);
  const running = useRef<Load>(undefined);
  const hasRemoved = useRef(false);
  const newest = useNewest();

  const load = useLatest(async (kind: Load, isQuiet = false) => {
    const page = kind === 'first' ? 0 : pages.nextPage;
    running.current = kind;
    setPages((held) => ({ ...held, loading: kind }));
    if (!isQuiet) MessageTips.showLoading('加载中...');
    try {
      const answer = await newest(ask(page, pages.pageSize, filter), kind === 'first' ? 0 : 1);
      hasRemoved.current = false;
      setPages((held) => taken(held, answer, kind));
      if (!isQuiet) MessageTips.hideLoading();
    } catch (failure) {
      setPages((held) => ({ ...held, loading: undefined, hasFailed: true }));
      MessageTips.hideLoading();
      MessageTips.showTips(failureText ?? (failure as RequestError).message);
    }
    running.current = undefined;
  });

  useEffect(() => {
    load('first');
  }, [load, filter]);

  useEffect(
    () => () => {
      if (running.current) MessageTips.hideLoading();
    },
    [],
  );

  return {
    ...pages,
    /** Asks the first page again, unless a load is under way. */
    reload: () => void (running.current || load('first')),
    /** The same without the indicator, which would take the place of a toast that shows. */
    reloadQuietly: () => void (running.current || load('first', true)),
    reachEnd() {
      if (hasRemoved.current) {
        // The list has become shorter, which the phone reports like a reached end.
        hasRemoved.current = false;
      } else if (!running.current && pages.rows.length < pages.totalCount) {
        load('next');
      }
    },
    /** Empties the list for the answer to another filter. */
    clear: () => setPages(nothing),
    change: (id: Id, fields: Partial<Row>) =>
      setPages((held) => ({
        ...held,
        rows: held.rows.map((row) => (row.id === id ? { ...row, ...fields } : row)),
      })),
    remove(id: Id) {
      hasRemoved.current = true;
      setPages((held) => {
        const rows = held.rows.filter((row) => row.id !== id);
        // The back end's pages have moved up.
        const nextPage = Math.min(held.nextPage, Math.floor(rows.length / held.pageSize));
        return { ...held, rows, nextPage };
      });
    },
  };
}

export type PagedRowsHandle = ReturnType<typeof usePagedRows<{ id: Id }, unknown>>;
