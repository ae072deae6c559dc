import { isSameRecord } from '../../services/values/isSameRecord';
import type { EmptyType } from '../../kit/list/ListEmptyView';
import type { PagesState } from '../../kit/list/pages';

export type { EmptyType };

/** Rows that the owner holds itself. */
export interface ListSource<Row> {
  /** Null before there is an answer. */
  data?: readonly Row[] | null;
  pageNum: number;
}

export interface ListState<Row> {
  /** The rows shown. Never changed in place. */
  dataSource: readonly Row[];
  /** The refresh indicator is showing. */
  refreshing: boolean;
  /** The last page whose rows were added. */
  pageNum: number;
  /** Paging has ended until the next refresh. */
  noMoreData: boolean;
  emptyType: EmptyType;
  /** A next page is awaited. Stays set after paging has ended, which keeps the list from asking. */
  loadMoring: boolean;
}

export const firstState = <Row>(rows?: readonly Row[] | null): ListState<Row> => ({
  dataSource: rows ?? [],
  refreshing: false,
  pageNum: 0,
  noMoreData: false,
  emptyType: 'noData',
  loadMoring: false,
});

/** A row that came again unchanged stays the record it was, so that it is not drawn again. */
const keepSame = <Row>(held: readonly Row[], rows: readonly Row[]) =>
  rows.map((row, index) => (isSameRecord(held[index], row) ? held[index]! : row));

export const idOf = (row: unknown) => (row as { id?: unknown } | null)?.id;
const isId = (id: unknown) => id !== undefined && id !== null && id !== '';

export const carrySameId = (a: unknown, b: unknown) => isId(idOf(a)) && idOf(a) === idOf(b);

/**
 * What was entered since the pages before were asked has moved rows on to this one: they stand
 * already. Other rows may have the same id, as the sums of one worker.
 */
function withNew<Row>(held: readonly Row[], rows: readonly Row[]): readonly Row[] {
  const heldIds = new Set(held.map(idOf).filter(isId));
  const isHeld = (row: Row) =>
    heldIds.has(idOf(row)) && held.some((other) => isSameRecord(other, row));
  const added = rows.filter((row) => !isHeld(row));
  return added.length ? [...held, ...added] : held;
}

/**
 * Whether an answer is for the refresh under way, whatever the back end calls its first page. The
 * other one is the next page, asked before.
 */
export const isOfRefresh = (
  { loadMoring, noMoreData, pageNum }: ListState<unknown>,
  page: number,
): boolean => page === 0 || !loadMoring || noMoreData || page !== pageNum + 1;

/** Takes the answer to a page; null is a failed one. */
export function takeAnswer<Row>(
  held: ListState<Row>,
  rows: readonly Row[] | null,
  page: number,
  isRefresh = page === 0,
): ListState<Row> {
  if (isRefresh) {
    return {
      dataSource: rows ? keepSame(held.dataSource, rows) : [],
      refreshing: false,
      pageNum: rows ? page : 0,
      noMoreData: !rows,
      emptyType: rows ? 'noData' : 'errorData',
      loadMoring: !rows,
    };
  }
  if (!rows) return { ...held, noMoreData: false, emptyType: 'errorData', loadMoring: false };
  if (!rows.length) return { ...held, emptyType: 'noData', noMoreData: true, loadMoring: true };
  return {
    ...held,
    dataSource: withNew(held.dataSource, rows),
    pageNum: page,
    emptyType: 'noData',
    noMoreData: false,
    loadMoring: false,
  };
}

/** The page for which an answer without a number is meant. */
export const awaitedPage = ({ refreshing, loadMoring, noMoreData, pageNum }: ListState<unknown>) =>
  !refreshing && loadMoring && !noMoreData ? pageNum + 1 : 0;

const isAwaiting = ({ refreshing, loadMoring, noMoreData }: ListState<unknown>) =>
  refreshing || (loadMoring && !noMoreData);

/**
 * Takes the rows of an owner that holds them itself and gives the whole list so
 * far. Equal rows for a later page say that there was nothing to add, unless the
 * owner was merely drawn again while nothing was asked.
 */
export function takeSource<Row>(
  held: ListState<Row>,
  { data, pageNum }: ListSource<Row>,
  last: ListSource<Row>,
): ListState<Row> {
  if (data === last.data && pageNum === last.pageNum && !isAwaiting(held)) return held;
  const rows = data ?? [];
  if (pageNum === 0) return takeAnswer(held, rows, 0);
  const hasEnded = isSameRecord(rows, held.dataSource);
  return { ...held, dataSource: rows, pageNum, noMoreData: hasEnded, loadMoring: hasEnded };
}

/**
 * The same in the words of the kit's own lists. What an empty list shows is the
 * owner's to say, and whether more rows may come the total's.
 */
export function pagesState(state: ListState<unknown>, totalCount = 0): PagesState {
  const { dataSource, refreshing, loadMoring, noMoreData, emptyType } = state;
  if (refreshing) return 'first';
  if (loadMoring && !noMoreData) return 'next';
  const hasFailed = dataSource.length > 0 && emptyType === 'errorData' && !loadMoring;
  if (hasFailed) return 'nextFailed';
  return dataSource.length < totalCount ? 'idle' : 'ended';
}
