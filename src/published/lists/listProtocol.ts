import { isSameRecord } from '../../services/values/isSameRecord';
import type { Digit } from '../../services/request/sent';
import type { ListScroller } from '../../kit/list/useListScroller';
import {
  awaitedPage,
  carrySameId,
  firstState,
  isOfRefresh,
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
  /** Answers `loadData`; nothing in place of the rows is a failure, and of the page the one that was asked. */
  setData(rows: readonly Row[] | null | undefined, page?: Digit | null, totalCount?: number): void;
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
  /** Asks a page, and is answered by `setData`. */
  loadData?: (page: number) => void;
  pageSize?: number;
  paging?: boolean;
  useExternalSource?: boolean;
  dataSource?: ListSource<Row>;
}

const noRows: ListSource<never> = { data: [], pageNum: 0 };

/** The rows and the rules by which an owner is asked for pages and hands them over. */
export class ListProtocol<Row> implements DefaultListViewHandle<Row> {
  state: DefaultListViewHandle<Row>['state'];
  refreshingTag = false;
  totalCount: number | undefined;
  private source: ListSource<Row>;
  private partialPage = 0;
  private afterDraw: ((scroller: ListScroller) => void) | undefined;

  constructor(
    private owner: ListOwner<Row>,
    private readonly redraw: () => void,
  ) {
    this.source = owner.dataSource ?? noRows;
    this.state = this.first(this.source.data);
    if (owner.useExternalSource) this.state.pageNum = this.source.pageNum;
  }

  onRefresh = () => {
    if (!this.refreshingTag) this.refresh();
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
    loadData(pageNum + 1);
  };

  setData: DefaultListViewHandle<Row>['setData'] = (rows, answered, totalCount) => {
    const list = rows ?? null;
    const { partialRefreshFlag: isPartial } = this.state;
    const page = Number(answered ?? (isPartial ? this.partialPage : awaitedPage(this.state)));
    if (isPartial && page === this.partialPage) return this.takePartial(list, totalCount);
    // A page that a refresh has overtaken, or that is held already, has no place here.
    if (this.refreshingTag && !isOfRefresh(this.state, page))
      return this.set({ loadMoring: false });
    if (!this.refreshingTag && page !== 0 && page !== this.state.pageNum + 1) return;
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
    loadData(this.partialPage);
  };

  cleanListView = () => {
    this.refreshingTag = false;
    this.totalCount = undefined;
    this.set(this.first([]));
  };

  deleteItem = (row: Row) =>
    this.setRows(this.state.dataSource.filter((held) => !isSameRecord(held, row)));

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
    if (source.pageNum === 0) this.refreshingTag = false;
    this.set(next);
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

  private setRows(dataSource: readonly Row[]) {
    this.set({ dataSource });
  }

  private refresh() {
    if (!this.owner.loadData) return;
    this.refreshingTag = true;
    this.set({ refreshing: true, partialRefreshFlag: false });
    this.owner.loadData(0);
  }

  private first(rows: ListSource<Row>['data']) {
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

  /** A total of 0 over rows is none. */
  private holdsAll = ({ length }: readonly Row[]) =>
    this.totalCount !== undefined && length >= this.totalCount && (!length || this.totalCount > 0);

  private take(rows: readonly Row[] | null, page: number, totalCount?: number) {
    this.totalCount = totalCount == null ? undefined : Number(totalCount);
    const isRefresh = this.refreshingTag || page === 0;
    this.refreshingTag = false;
    const partialRefreshFlag = page > 0 && this.state.partialRefreshFlag;
    this.set({
      ...takeAnswer(this.state, rows, page, isRefresh),
      refreshing: false,
      partialRefreshFlag,
    });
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
    this.scroll((scroller) => scroller.toTop());
    this.set({ pageNum: 0 });
    this.refresh();
  }
}
