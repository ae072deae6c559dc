import {
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useReducer,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  FlatList,
  RefreshControl,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { LoadFailed } from '../Loaded';
import { defaultStyle } from '../../look/defaultStyle';
import { device } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { listBehaviour } from './listBehaviour';
import { ListEmptyView } from './ListEmptyView';
import { ListFooter, type ListFooterProps } from './ListFooter';
import { ListRow } from './ListRow';
import type { EmptyType } from './listState';
import { PagedList, type DefaultListViewHandle, type ListOwner } from './PagedList';
import { useEndInSight } from './useEndInSight';
import { useListScroller } from './useListScroller';
import type { Pages } from './usePages';

export type { DefaultListViewHandle } from './PagedList';

export interface DefaultListViewProps<Row> extends ListOwner<Row> {
  ref?: Ref<DefaultListViewHandle<Row>>;
  /** The rows of `usePages`, in place of `loadData` or `dataSource`. */
  pages?: Pages<Row>;
  renderItem: (row: Row, index: number, list: DefaultListViewHandle<Row>) => ReactNode;
  onPressItem?: (row: Row, index: number, list: DefaultListViewHandle<Row>) => void;
  /** Asks page 0 as soon as the list is first shown. */
  initBeforeLoadData?: boolean;
  /** Said when there are no rows. */
  emptyText?: string;
  /** What it leaves out, such as a failure, the list's own view shows. */
  listEmptyComponent?: (emptyType: EmptyType) => ReactNode;
  listHeaderComponent?: (rows: readonly Row[]) => ReactNode;
  listFooterComponent?: (rows: readonly Row[]) => ReactNode;
  footerWords?: ListFooterProps<Row>['words'];
  showItemSeparator?: { heigth: number; color?: string } | false;
  /** A fixed row height, by which rows are placed without being measured. */
  cellHeight?: number;
  numColumns?: number;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  /** When it changes, all rows are drawn again. */
  extraData?: unknown;
  removeClippedSubviews?: boolean;
  keyExtractor?: (row: Row, index: number) => string;
  style?: StyleProp<ViewStyle>;
}

const indexKey = (_row: unknown, index: number) => String(index);

/** The paged list: pulled down it reloads, and near its end it asks for the next page. */
export function DefaultListView<Row>(props: DefaultListViewProps<Row>) {
  const {
    ref,
    pages,
    renderItem,
    onPressItem,
    initBeforeLoadData = true,
    emptyText,
    listEmptyComponent,
    listHeaderComponent,
    listFooterComponent,
    showItemSeparator = { heigth: 1 },
    cellHeight,
    numColumns = 1,
    columnWrapperStyle,
    extraData,
    removeClippedSubviews = true,
    keyExtractor = indexKey,
    style,
  } = props;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [list] = useState(() => pages?.list ?? new PagedList<Row>(props, redraw));
  const { view, scroller } = useListScroller<Row>(numColumns);
  const [headerHeight, setHeaderHeight] = useState(0);

  useImperativeHandle(ref, () => list, [list]);
  useLayoutEffect(() => {
    if (!pages) list.takeOwner(props);
    list.drawn(scroller);
  });
  useLayoutEffect(() => {
    if (initBeforeLoadData && !pages) list.onRefresh();
    // Only when the list is first shown.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [list]);
  useLayoutEffect(() => {
    if (props.useExternalSource) list.takeSource(props.dataSource);
  }, [list, props.useExternalSource, props.dataSource]);

  const drawRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <ListRow
        row={item}
        index={index}
        place={list as DefaultListViewHandle<Row>}
        renderItem={renderItem}
        onPressItem={onPressItem}
        extraData={extraData}
      />
    ),
    [list, renderItem, onPressItem, extraData],
  );

  const { heigth: lineHeight, color: lineColor = viewStyle.font.color.cccc } =
    showItemSeparator || { heigth: 0 };
  const Separator = useMemo(() => {
    const line = { height: lineHeight, backgroundColor: lineColor };
    return lineHeight ? () => <View style={line} /> : undefined;
  }, [lineHeight, lineColor]);

  const pitch = cellHeight && cellHeight + lineHeight;
  const placeRow = useMemo(
    () =>
      pitch
        ? (_rows: unknown, index: number) => ({
            index,
            length: pitch,
            offset: headerHeight + index * pitch,
          })
        : undefined,
    [pitch, headerHeight],
  );

  const { dataSource: rows, emptyType, refreshing } = list.state;
  const endReports = useEndInSight(rows, list.onEndReached);
  const drawEmpty = () => {
    // Whether there are rows is not known before the answer.
    if ((refreshing || (pages && !list.hasBegun)) && emptyType === 'noData') return null;
    const own = listEmptyComponent?.(emptyType);
    if (own) return own;
    return emptyType === 'noData' ? (
      <ListEmptyView noDataTipText={emptyText} />
    ) : (
      <LoadFailed retry={list.onRefresh} />
    );
  };

  return (
    <FlatList
      key={numColumns}
      ref={view}
      data={rows}
      renderItem={drawRow}
      keyExtractor={keyExtractor}
      numColumns={numColumns}
      columnWrapperStyle={numColumns > 1 ? columnWrapperStyle : undefined}
      getItemLayout={placeRow}
      onScrollToIndexFailed={scroller.onScrollToIndexFailed}
      initialNumToRender={pitch ? Math.ceil(device.height / pitch) : undefined}
      removeClippedSubviews={removeClippedSubviews}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        listHeaderComponent && (
          <View
            onLayout={
              pitch ? ({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height) : undefined
            }
          >
            {listHeaderComponent(rows)}
          </View>
        )
      }
      ListEmptyComponent={<View>{rows.length ? null : drawEmpty()}</View>}
      ListFooterComponent={
        listFooterComponent ? (
          <>{listFooterComponent(rows) || null}</>
        ) : (
          <ListFooter list={list} words={props.footerWords} />
        )
      }
      refreshControl={
        <RefreshControl
          enabled={!!(pages ?? props.loadData)}
          refreshing={refreshing && !pages?.isCovered}
          onRefresh={list.onRefresh}
          colors={[defaultStyle.color.mainColor]}
        />
      }
      onEndReached={() => list.hasBegun && list.onEndReached()}
      {...listBehaviour}
      {...endReports}
      style={[styles.list, style]}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
