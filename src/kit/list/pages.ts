import type { Page } from '../../services/request/page';
import { isSameRecord } from '../../services/isSameRecord';

type Answer<Row> = NonNullable<Page<Row>>;

/**
 * `idle`: more rows may come. `first` and `next`: the first page is awaited, or
 * a further one. `ended`: these are all. `firstFailed`: there are no rows, for
 * want of an answer. `nextFailed`: the rows stand, and the page after them is missing.
 */
export type PagesState = 'idle' | 'first' | 'next' | 'ended' | 'firstFailed' | 'nextFailed';

/** The rows of the pages that have come. Never changed in place. */
export interface HeldPages<Row> {
  rows: readonly Row[];
  state: PagesState;
  /** The last page whose rows were added; -1 before the first answer. */
  page: number;
  /** Rows of all pages, as the back end counts them; missing where it does not, until the last has come. */
  total?: number;
}

export const noPages: HeldPages<never> = { rows: [], state: 'idle', page: -1 };

export const idOf = (row: unknown) => (row as { id?: unknown } | null)?.id;

const areAll = (rows: readonly unknown[], total: number | undefined) =>
  !rows.length || (!!total && rows.length >= total);

function standing<Row>(held: HeldPages<Row>, change: Partial<HeldPages<Row>>): HeldPages<Row> {
  const next = { ...held, ...change };
  return { ...next, state: areAll(next.rows, next.total) ? 'ended' : 'idle' };
}

/** A total of 0 over rows is none. */
const totalOf = ({ totalCount, dataList }: Answer<unknown>) =>
  Number(totalCount) || (dataList?.length ? undefined : 0);

/** Takes the first rows: of one page, or of as many as were held, when they were asked together. */
export function withFirst<Row>(
  held: HeldPages<Row>,
  answer: Answer<Row>,
  pageSize?: number,
): HeldPages<Row> {
  // A row that came again unchanged stays the record it was, so that it is not drawn again.
  const rows = (answer.dataList ?? []).map((row, index) =>
    isSameRecord(held.rows[index], row) ? held.rows[index]! : row,
  );
  const page = Math.max(Math.floor(rows.length / (pageSize || Infinity)) - 1, 0);
  return standing(held, { rows, page, total: totalOf(answer) });
}

/** Takes the page after the held ones. What was entered since has moved rows on to it that stand already. */
export function withNext<Row>(held: HeldPages<Row>, answer: Answer<Row>): HeldPages<Row> {
  const came = answer.dataList ?? [];
  const total = totalOf(answer) || held.total;
  const ids = new Set(held.rows.map(idOf));
  const added = came.filter((row) => idOf(row) === undefined || !ids.has(idOf(row)));
  // Whoever counts nothing may give the same rows for every page.
  if (!came.length || (!total && !added.length))
    return { ...held, total: total || held.rows.length, state: 'ended' };
  return standing(held, { rows: [...held.rows, ...added], page: held.page + 1, total });
}

/** Rows that answer the question outlast a failure. */
export function withFailure<Row>(held: HeldPages<Row>): HeldPages<Row> {
  if (held.state === 'next') return { ...held, state: 'nextFailed' };
  return held.rows.length ? standing(held, {}) : { ...held, state: 'firstFailed' };
}

/** Takes rows out. The back end's pages move up by as many, so the next page is counted anew. */
export function without<Row>(
  held: HeldPages<Row>,
  isGone: (row: Row) => boolean,
  pageSize: number,
): HeldPages<Row> {
  const rows = held.rows.filter((row) => !isGone(row));
  const total = held.total && held.total - (held.rows.length - rows.length);
  const page = Math.min(held.page, Math.floor(rows.length / pageSize) - 1);
  return { ...held, rows, total, page };
}
