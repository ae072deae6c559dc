import type { Page } from '../../services/request/page';
import { isSameRecord } from './isSameRecord';
import {
  carrySameId,
  firstState,
  idOf,
  takeAnswer,
  takeSource,
  type ListSource,
  type ListState,
} from './listState';

/** What a `DefaultListView` offers its owner, and its rows as the third argument of `renderItem`. */
export interface DefaultListViewHandle<Row> {
  readonly state: ListState<Row> & { partialRefreshFlag: boolean; operationItemIndex: number };
  /** A refresh has been asked and not yet answered. */
  readonly refreshingTag: boolean;
  readonly totalCount: number | undefined;
  /** Asks page 0, unless a refresh is under way. */
  onRefresh(): void;
  /** Asks the next page, when there may be one. */
  onEndReached(): void;
  /** Answers `loadData`; null in place of the rows is a failure. */
  setData(rows: readonly Row[] | null | undefined, page: number, totalCount?: number): void;
  /** Remembers the row the user is acting on, for `partialRefresh`. */
  operationItemIndex(index: number): void;
  /** Reloads only the page that holds the remembered row. */
  partialRefresh(): void;
  /** Back to the first state. With `onRefresh` after it, a changed filter takes effect at once. */
  cleanListView(): void;
  deleteItem(row: Row): void;
  replaceItem(row: Row, replacement: Row): void;
  /** Puts a row in place of the one at `index`. Rows are drawn again for a new record only. */
  reloadData(row: Row, index: number): void;
  scrollToIndex(index: number, animated?: boolean): void;
  scrollToEnd(): void;
  /** Shows the refresh indicator without asking anything, until the next `setData`. */
  showRefreshStatus(): void;
}

export interface ListOwner<Row> {
  /** Asks a page. The answer is the returned promise, or comes by `setData`. */
  loadData?: (page: number) => Promise<Page<Row> | undefined> | void;
  pageSize?: number;
  paging?: boolean;
  useExternalSource?: boolean;
  dataSource?: ListSource<Row>;
  /** Further pages stay while the first one and the total come back as they were. */
  keepsPages?: boolean;
  /** How an awaited page has ended. Not told of one that a newer question has overtaken. */
  onAnswered?: () => void;
  onFailed?: (failure: unknown) => void;
}

/** What a list does to its platform's view. */
export interface ListScroller {
  toTop(): void;
  toIndex(index: number, animated: boolean): void;
  toEnd(): void;
}

const noRows: ListSource<never> = { data: [], pageNum: 0 };

/** The rows of a paged list and the rules by which pages are asked and taken. */
export class PagedList<Row> implements DefaultListViewHandle<Row> {
  state: DefaultListViewHandle<Row>['state'];
  refreshingTag = false;
  totalCount: number | undefined;
  /** Whether rows were ever asked or given. Before that, an empty list has no end to reach. */
  hasBegun = false;
  private source: ListSource<Row>;
  private partialPage = 0;
  private afterDraw: ((scroller: ListScroller) => void) | undefined;
  /** The newest promise for rows, and for a single row's page. Older ones are dropped. */
  private awaited: { rows?: unknown; row?: unknown } = {};
  /** Counts how often the list began with other rows, which the user then sees from the first one. */
  question = 0;
  /** The rows still answer the question before. */
  private isOutdated = false;

  constructor(
    private owner: ListOwner<Row>,
    private readonly redraw: () => void,
  ) {
    this.source = owner.dataSource ?? noRows;
    this.state = this.first(this.source.data);
    this.hasBegun = this.source.data.length > 0;
    if (owner.useExternalSource) this.state.pageNum = this.source.pageNum;
  }

  onRefresh = () => {
    if (!this.refreshingTag) this.refresh();
  };

  /** Asks page 0 again, in place of what is awaited. */
  refresh() {
    const { loadData } = this.owner;
    if (!loadData) return;
    this.hasBegun = true;
    this.refreshingTag = true;
    this.awaited = {};
    this.set({ refreshing: true, partialRefreshFlag: false });
    this.ask(0);
  }

  /** Asks page 0 for another question, also during a refresh. */
  askAnew = () => {
    this.question++;
    this.isOutdated = true;
    this.refresh();
  };

  onEndReached = () => {
    const { loadMoring, dataSource, pageNum } = this.state;
    const { loadData, paging = true } = this.owner;
    if (loadMoring) return console.log('上拉加载中 拒绝再次上拉加载');
    if (this.refreshingTag) return console.log('下拉刷新中  拒绝上拉加载');
    if (!paging) return console.log('非分页数据  只有下拉刷新,没有上拉加载');
    if (this.holdsAll(dataSource)) {
      console.log('存在总数量限制的情况下,  当前数据量大于总数量的时候,停止上拉加载');
      return this.take([], pageNum + 1, this.totalCount);
    }
    if (!loadData) return;
    this.set({ loadMoring: true });
    this.ask(pageNum + 1);
  };

  setData = (rows: readonly Row[] | null | undefined, page: number, totalCount?: number) => {
    // An answer without a list is an empty one.
    const list = rows === undefined ? [] : rows;
    if (this.state.partialRefreshFlag && page === this.partialPage) {
      return this.takePartial(list, totalCount);
    }
    // A page that a refresh has overtaken, or that is held already, has no place here.
    if (page !== 0 && (this.refreshingTag || page !== this.state.pageNum + 1)) return;
    this.take(list, page, totalCount);
  };

  operationItemIndex = (index: number) => {
    this.state = { ...this.state, operationItemIndex: index };
  };

  partialRefresh = () => {
    const { loadData, pageSize = 10 } = this.owner;
    if (!loadData) return;
    this.partialPage = Math.floor(this.state.operationItemIndex / pageSize);
    // During a refresh a new question for page 0 stands in for the refresh itself.
    const isPartial = this.partialPage > 0 || !this.refreshingTag;
    this.set({ partialRefreshFlag: isPartial });
    this.ask(this.partialPage, isPartial ? 'row' : 'rows');
  };

  cleanListView = () => {
    this.awaited = {};
    this.refreshingTag = false;
    this.totalCount = undefined;
    this.set(this.first([]));
  };

  /**
   * Asks only the page that holds a row, which was changed elsewhere. A row that
   * has moved or gone shows that the others have too: all are then asked anew,
   * from the top. Tells whether the row is held.
   */
  reread(id: unknown): boolean {
    const { pageSize = 10 } = this.owner;
    const place = () => this.state.dataSource.findIndex((row) => idOf(row) === id);
    const page = Math.floor(place() / pageSize);
    if (page < 0) return false;
    // What is awaited may have been read before the change.
    if (this.refreshingTag) this.refresh();
    else {
      this.wait('row', page, (answer) => {
        const index = place();
        if (index < 0) return;
        const fresh = answer?.dataList?.[index - page * pageSize];
        if (idOf(fresh) !== id) this.startOver();
        else if (!isSameRecord(fresh, this.state.dataSource[index])) this.reloadData(fresh!, index);
      });
    }
    return true;
  }

  deleteItem = (row: Row) => this.removeWhere((held) => isSameRecord(held, row));

  /** Takes rows out. The back end's pages move up by as many, so the next page is counted anew. */
  removeWhere(isGone: (row: Row) => boolean) {
    const { dataSource, pageNum, loadMoring, noMoreData } = this.state;
    const { pageSize = 10 } = this.owner;
    const rows = dataSource.filter((row) => !isGone(row));
    if (rows.length === dataSource.length) return;
    if (this.totalCount !== undefined) this.totalCount -= dataSource.length - rows.length;
    const lastWhole = Math.floor(rows.length / pageSize) - 1;
    this.set({ dataSource: rows, pageNum: noMoreData ? pageNum : Math.min(pageNum, lastWhole) });
    if (noMoreData) return;
    // What is awaited may still hold the row, or miss the one that took its place.
    if (this.refreshingTag || !rows.length) this.refresh();
    else if (loadMoring) this.ask(this.state.pageNum + 1);
  }

  replaceItem = (row: Row, replacement: Row) =>
    this.setRows(
      this.state.dataSource.map((held) => (isSameRecord(held, row) ? replacement : held)),
    );

  reloadData = (row: Row, index: number) => {
    const rows = [...this.state.dataSource];
    rows[Math.min(index, rows.length)] = row;
    this.setRows(rows);
  };

  scrollToIndex = (index: number, animated = true) =>
    this.scroll((scroller) => scroller.toIndex(index, animated !== false));

  scrollToEnd = () => this.scroll((scroller) => scroller.toEnd());

  showRefreshStatus = () => this.set({ refreshing: true });

  takeSource(source: ListSource<Row> = noRows) {
    const next = takeSource(this.state, source, this.source);
    this.source = source;
    if (next === this.state) return;
    this.hasBegun = true;
    if (source.pageNum === 0) this.refreshingTag = false;
    this.set(next);
  }

  /** Ends with its owner: drops whatever is still awaited, and asks nothing more. */
  forget() {
    this.awaited = {};
    this.owner = {};
  }

  /** Takes the owner's latest wishes. */
  takeOwner(owner: ListOwner<Row>) {
    this.owner = owner;
  }

  /** Scrolls, now that the rows handed over before are drawn. */
  drawn(scroller: ListScroller) {
    const act = this.afterDraw;
    this.afterDraw = undefined;
    act?.(scroller);
  }

  setRows(dataSource: readonly Row[]) {
    this.set({ dataSource });
  }

  private first(rows: readonly Row[]) {
    return { ...firstState(rows), partialRefreshFlag: false, operationItemIndex: 0 };
  }

  private set(change: Partial<DefaultListViewHandle<Row>['state']>) {
    this.state = { ...this.state, ...change };
    this.redraw();
  }

  private scroll(act: (scroller: ListScroller) => void) {
    this.afterDraw = act;
    this.redraw();
  }

  private ask(page: number, what: 'rows' | 'row' = 'rows') {
    this.wait(
      what,
      page,
      (found) => this.setData(found?.dataList ?? [], page, found?.totalCount ?? undefined),
      () => this.fail(page),
    );
  }

  private wait(
    what: 'rows' | 'row',
    page: number,
    take: (found: Page<Row> | undefined) => void,
    fail?: () => void,
  ) {
    const answer = this.owner.loadData?.(page);
    this.awaited[what] = answer;
    answer?.then(
      (found) => {
        if (this.awaited[what] !== answer) return;
        this.awaited[what] = undefined;
        take(found);
        this.owner.onAnswered?.();
      },
      (failure) => {
        if (this.awaited[what] !== answer) return;
        this.awaited[what] = undefined;
        fail?.();
        this.owner.onFailed?.(failure);
      },
    );
  }

  /** A total of 0 over rows is none. */
  private holdsAll = ({ length }: readonly Row[]) =>
    this.totalCount !== undefined && length >= this.totalCount && (!length || this.totalCount > 0);

  /** Rows that answer the present question outlast a failed refresh. */
  private fail(page: number) {
    const { partialRefreshFlag, dataSource } = this.state;
    if (page !== 0 || partialRefreshFlag || this.isOutdated || !dataSource.length) {
      return this.setData(null, page);
    }
    this.keepRows();
  }

  private keepRows() {
    this.refreshingTag = false;
    this.set({ refreshing: false, loadMoring: this.state.noMoreData });
  }

  private isUnchanged(rows: readonly Row[] | null, totalCount?: number): boolean {
    const { dataSource } = this.state;
    return (
      !this.isOutdated &&
      !!rows?.length &&
      totalCount !== undefined &&
      Number(totalCount) === this.totalCount &&
      rows.every((row, index) => isSameRecord(row, dataSource[index]))
    );
  }

  private take(rows: readonly Row[] | null, page: number, totalCount?: number) {
    if (page === 0 && this.owner.keepsPages && this.isUnchanged(rows, totalCount)) {
      return this.keepRows();
    }
    this.hasBegun = true;
    this.totalCount = totalCount == null ? undefined : Number(totalCount);
    this.refreshingTag = false;
    this.isOutdated = false;
    const partialRefreshFlag = page > 0 && this.state.partialRefreshFlag;
    this.set({ ...takeAnswer(this.state, rows, page), refreshing: false, partialRefreshFlag });
  }

  private takePartial(rows: readonly Row[] | null, totalCount?: number) {
    const { operationItemIndex: index, dataSource, pageNum, noMoreData } = this.state;
    const { pageSize = 10 } = this.owner;
    const page = this.partialPage;
    this.state = { ...this.state, partialRefreshFlag: false };
    if (!rows) {
      // The rows stay. A next page asked before page 0 may never be answered.
      return this.set(page === 0 ? { loadMoring: noMoreData } : {});
    }
    if (page === 0) return this.take(rows, 0, totalCount);
    if (page === pageNum) {
      return this.setRows([...dataSource.slice(0, page * pageSize), ...rows]);
    }
    const fresh = rows[index % pageSize];
    const old = dataSource[index];
    if (fresh !== undefined && (carrySameId(old, fresh) || isSameRecord(old, fresh))) {
      return this.reloadData(fresh, index);
    }
    this.startOver();
  }

  /** The pages have shifted. */
  private startOver() {
    this.question++;
    this.scroll((scroller) => scroller.toTop());
    this.set({ pageNum: 0 });
    this.refresh();
  }
}
