/*
 * Connects a `ListProtocol`, which holds the rows and the paging rules outside React, with
 * `PagedRows`, which draws them. The protocol is made once and calls `redraw` when its state
 * changes; each draw then reads `list.state` afresh. Effects hand it the owner's latest props, ask
 * the first page and pass on rows that the owner holds itself. The order of these effects matters,
 * since asking uses the owner taken just before.
 */
import {
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { LoadFailed } from '../../kit/loading/Loaded';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { PagedRows, type PagedRowsProps } from '../../kit/list/PagedRows';
import type { ListScroller } from '../../kit/list/useListScroller';
import { viewStyle } from '../../look/viewStyle';
import { ListProtocol, type DefaultListViewHandle, type ListOwner } from './listProtocol';
import { pagesState, type EmptyType } from './listState';

export type { DefaultListViewHandle } from './listProtocol';

export interface DefaultListViewProps<Row>
  extends
    ListOwner<Row>,
    Pick<
      PagedRowsProps<Row>,
      | 'cellHeight'
      | 'numColumns'
      | 'columnWrapperStyle'
      | 'extraData'
      | 'removeClippedSubviews'
      | 'keyExtractor'
      | 'style'
    > {
  ref?: Ref<DefaultListViewHandle<Row>>;
  renderItem: (row: Row, index: number, list: DefaultListViewHandle<Row>) => ReactNode;
  onPressItem?: (row: Row, index: number, list: DefaultListViewHandle<Row>) => void;
  /** Asks page 0 as soon as the list is first shown. */
  initBeforeLoadData?: boolean;
  /**
   * Called only without rows; a falsy result gives way to the standard view.
   */
  listEmptyComponent?: (emptyType: EmptyType) => ReactNode;
  listHeaderComponent?: (rows: readonly Row[]) => ReactNode;
  listFooterComponent?: (rows: readonly Row[]) => ReactNode;
  showItemSeparator?: { heigth: number; color?: string } | false;
}

/**
 * Places cannot clash where rows share an id, but after a deletion the rows behind it take over
 * other keys.
 */
const byPlace = (_row: unknown, index: number) => String(index);

/** The paged list for owners that answer `loadData` with `setData` or hold the rows themselves. */
export function DefaultListView<Row>({
  ref,
  renderItem,
  onPressItem,
  initBeforeLoadData = true,
  listEmptyComponent,
  listHeaderComponent,
  listFooterComponent,
  showItemSeparator = { heigth: 1 },
  keyExtractor = byPlace,
  ...owner
}: DefaultListViewProps<Row>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The owner given here is that of the first draw; later ones arrive through `takeOwner`.
  const [list] = useState(() => new ListProtocol<Row>(owner, redraw));
  const scroller = useRef<ListScroller>(null);
  useImperativeHandle(ref, () => list, [list]);
  // Runs after every draw, without dependencies, so that callbacks are never stale and a requested
  // scroll finds its rows already drawn.
  useLayoutEffect(() => {
    list.takeOwner(owner);
    if (scroller.current) list.drawn(scroller.current);
  });
  useLayoutEffect(() => {
    if (initBeforeLoadData) list.onRefresh();
    // Only when the list is first shown.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [list]);
  // Compares the wrapper only; whether its content is new is decided in `takeSource`.
  useLayoutEffect(() => {
    if (owner.useExternalSource) list.takeSource(owner.dataSource);
  }, [list, owner.useExternalSource, owner.dataSource]);

  const { dataSource: rows, emptyType } = list.state;
  const pages = {
    rows,
    state: pagesState(list.state, list.totalCount),
    // Who tells none has none that the footer could promise.
    totalCount: list.totalCount ?? 0,
    question: 0,
    isCovered: false,
    refresh: () => {
      // What hangs is asked once more, which the list refuses as long as it waits.
      if (!rows.length) list.cleanListView();
      // After the cleaning `refreshingTag` is false, so this asks even if an earlier question
      // hangs. With rows on screen it is refused until the answer comes.
      list.onRefresh();
      return true;
    },
    loadMore: list.onEndReached,
  };
  // `false` gives a gap of 0, and an object without `heigth` does too; only leaving the prop out
  // gives 1.
  const { heigth = 0, color = viewStyle.font.color.cccc } = showItemSeparator || {};
  const failed = <LoadFailed retry={list.onRefresh} />;
  const own = rows.length ? null : listEmptyComponent?.(emptyType);
  return (
    <PagedRows
      {...owner}
      ref={scroller}
      keyExtractor={keyExtractor}
      pages={pages}
      canRefresh={!!owner.loadData}
      renderItem={(row, index) => renderItem(row, index, list)}
      onPressItem={onPressItem && ((row, index) => onPressItem(row, index, list))}
      header={listHeaderComponent && <>{listHeaderComponent(rows)}</>}
      empty={own || (emptyType === 'noData' ? <ListEmptyView /> : failed)}
      footer={listFooterComponent && (listFooterComponent(rows) || null)}
      gap={heigth}
      gapColor={color}
    />
  );
}
