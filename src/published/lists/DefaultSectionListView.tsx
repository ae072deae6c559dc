/*
 * Draws sections of rows from a `PagedSections`, which holds the state and decides what is asked,
 * in React Native's `SectionList`. The list object is made once, calls `redraw` on a change and is
 * offered to the owner as the ref. After each draw it receives the latest props and may give back
 * a place to scroll to. The first page is asked by a timer, later ones by pulling down or reaching
 * the end, and sections held by the owner come in through `dataSource`.
 */
import {
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { SectionList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { InPlaceOfRows } from '../../kit/list/InPlaceOfRows';
import { listBehaviour } from '../../kit/list/listBehaviour';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { ListFooterText } from '../../kit/list/ListFooterText';
import { ListRow } from '../../kit/list/ListRow';
import { PullIndicator } from '../../kit/loading/PullIndicator';
import type { EmptyType } from './listState';
import {
  PagedSections,
  type DefaultSectionListViewHandle,
  type SectionsOwner,
} from './sectionProtocol';
import { sectionLayout, type SectionHeights } from '../../kit/list/sectionLayout';
import { useEndInSight } from '../../kit/list/useEndInSight';

export type { DefaultSectionListViewHandle } from './sectionProtocol';

export interface DefaultSectionListViewProps<
  Row,
  Section extends { data: readonly Row[] },
> extends SectionsOwner<Section> {
  ref?: Ref<DefaultSectionListViewHandle<Section>>;
  /** `index` counts within the section. */
  renderItem: (row: Row, index: number, section: Section) => ReactNode;
  /**
   * As with `renderItem`, the index counts within the section, so it takes both index and section
   * to find a row.
   */
  onPressItem?: (row: Row, index: number, section: Section) => void;
  renderSectionHeader?: (section: Section) => ReactElement | null;
  renderSectionFooter?: (section: Section) => ReactElement | null;
  listHeaderComponent?: () => ReactNode;
  listFooterComponent?: () => ReactNode;
  /**
   * Gets `emptyType` to tell a failure from a list without rows; null or undefined gives way to
   * the standard view.
   */
  listEmptyComponent?: (emptyType: EmptyType) => ReactNode;
  showItemSeparator?: boolean;
  /** Fixed heights, by which rows are placed without being measured. */
  itemLayoutData?: SectionHeights;
  initialNumToRender?: number;
  extraData?: unknown;
  removeClippedSubviews?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Milliseconds after which a new list asks its first page. */
const FIRST_REFRESH = 500;

/**
 * Stands outside the component so that its identity stays the same; one made anew in each draw
 * would be mounted anew each time.
 */
const Separator = () => <View style={styles.separator} />;

/** `DefaultListView` for rows grouped in sections. */
export function DefaultSectionListView<Row, Section extends { data: readonly Row[] }>(
  props: DefaultSectionListViewProps<Row, Section>,
) {
  const {
    ref,
    renderItem,
    onPressItem,
    renderSectionHeader,
    renderSectionFooter,
    listHeaderComponent,
    listFooterComponent,
    listEmptyComponent,
    showItemSeparator = true,
    itemLayoutData,
    initialNumToRender,
    extraData,
    removeClippedSubviews = true,
    style,
  } = props;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Only the props of the first draw are taken here; the effect below hands over those of later
  // draws.
  const [list] = useState(() => new PagedSections<Section>(props, redraw));
  const view = useRef<SectionList<Row, Section>>(null);

  useImperativeHandle(ref, () => list, [list]);
  // Without dependencies, so it follows every draw: the sections set together with a scroll are
  // then in the list. A target whose section does not exist is skipped, as there is nothing to
  // scroll to.
  useLayoutEffect(() => {
    const target = list.drawn(props);
    if (target && list.state.dataSource[target.sectionIndex]) {
      view.current?.scrollToLocation(target);
    }
  });
  // Runs for a new wrapper or when the owner starts to hold the sections itself, not on every
  // draw.
  useLayoutEffect(() => {
    if (props.useExternalSource) list.takeSource(props.dataSource);
  }, [list, props.useExternalSource, props.dataSource]);
  // The cleanup stops the timer, so a list that goes away within the 500 milliseconds asks
  // nothing.
  useEffect(() => {
    const timer = setTimeout(list.onRefresh, FIRST_REFRESH);
    return () => clearTimeout(timer);
  }, [list]);

  // Keeps its identity while these three stay the same, so a redraw for paging alone gives rows no
  // new props. An owner that passes a new function on each draw loses this. `extraData` is handed
  // on so that a change reaches rows whose record is the same.
  const drawRow = useCallback(
    ({ item, index, section }: { item: Row; index: number; section: Section }) => (
      <ListRow
        row={item}
        index={index}
        place={section}
        renderItem={renderItem}
        onPressItem={onPressItem}
        extraData={extraData}
      />
    ),
    [renderItem, onPressItem, extraData],
  );

  const { dataSource: sections, emptyType, refreshing, noMoreData, loadMoring } = list.state;
  const endReports = useEndInSight(sections, list.onEndReached);
  // Without `itemLayoutData` this is undefined and the list measures its rows. With it, the
  // heights must be those really drawn, or scrolling lands beside the row: after a list header of
  // 100 and a section header of 30, the first row is placed at 130.
  const places = useMemo(
    () =>
      itemLayoutData &&
      sectionLayout(sections, itemLayoutData, showItemSeparator ? StyleSheet.hairlineWidth : 0),
    [sections, itemLayoutData, showItemSeparator],
  );

  // On a first load this shows nothing instead of claiming that there are no rows. Any other
  // `emptyType` stays visible during a refresh.
  const drawEmpty = () => {
    // Whether there are rows is not known before the answer.
    if (refreshing && emptyType === 'noData') return null;
    return listEmptyComponent?.(emptyType) ?? <ListEmptyView emptyType={emptyType} />;
  };
  // `noMoreData` alone is not enough: after a failed first page the error view shows, and the text
  // for the end must not stand below it.
  const hasEnded = noMoreData && emptyType !== 'errorData';
  // Empty once `noMoreData` is set, so a `loadMoring` left on does not promise more rows.
  const loadingText = loadMoring && !noMoreData ? '正在加载更多数据...' : '';

  // `endReports` is spread after `onEndReached` and `listBehaviour`, so its props win where names
  // meet; moving it up would change that. Rows are keyed by their place in the section, which
  // allows equal rows but ties state inside a row to the place, not the record.
  return (
    <SectionList<Row, Section>
      ref={view}
      sections={sections}
      renderItem={drawRow}
      keyExtractor={(_row, index) => String(index)}
      renderSectionHeader={renderSectionHeader && (({ section }) => renderSectionHeader(section))}
      renderSectionFooter={renderSectionFooter && (({ section }) => renderSectionFooter(section))}
      getItemLayout={
        places && ((_sections, index) => places[index] ?? { index, length: 0, offset: 0 })
      }
      // A row not measured yet: as near as the others tell.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        view.current
          ?.getScrollResponder()
          ?.scrollTo({ y: index * averageItemLength, animated: false })
      }
      initialNumToRender={initialNumToRender}
      extraData={extraData}
      removeClippedSubviews={removeClippedSubviews}
      ItemSeparatorComponent={showItemSeparator ? Separator : undefined}
      ListHeaderComponent={listHeaderComponent && <>{listHeaderComponent()}</>}
      ListEmptyComponent={<InPlaceOfRows>{sections.length ? null : drawEmpty()}</InPlaceOfRows>}
      ListFooterComponent={
        <>
          {listFooterComponent?.()}
          <ListFooterText style={styles.footer}>
            {hasEnded ? '😭没有更多数据了...' : loadingText}
          </ListFooterText>
        </>
      }
      refreshControl={
        <PullIndicator
          enabled={!!props.loadData}
          refreshing={refreshing}
          onRefresh={list.onRefresh}
        />
      }
      onEndReached={list.onEndReached}
      {...listBehaviour}
      {...endReports}
      style={[styles.list, style]}
    />
  );
}

/**
 * The separator's height has to equal the one given to `sectionLayout`, or each row moves the
 * following ones further from their computed places.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  separator: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: 10,
    backgroundColor: viewStyle.grey.hint,
  },
  footer: { color: viewStyle.font.color.c666, marginBottom: 10 },
});
