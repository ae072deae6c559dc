/*
 * Turns the state of paged rows into props for a list view. The refresh spinner turns only while
 * the first page loads. The empty view stays away during any load, so that it does not speak too
 * early, and after a failure it offers a reload.
 */
import { RefreshControl } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { useEndInSight } from '../../kit/list/useEndInSight';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { PagedRowsHandle } from './usePagedRows';

const { main } = viewStyle.background;
const NEAR_END = 0.1;

type Pages = Pick<PagedRowsHandle, 'rows' | 'loading' | 'hasFailed' | 'reload' | 'reachEnd'>;

/** What a list over paged rows hands to the phone's list view. */
export function usePagedListProps({ rows, loading, hasFailed, reload, reachEnd }: Pages) {
  // Spread after `onEndReached` below, so a prop of the same name in here wins.
  const endReports = useEndInSight(rows, useLatest(reachEnd), NEAR_END);
  return {
    refreshControl: (
      <RefreshControl refreshing={loading === 'first'} onRefresh={reload} colors={[main]} />
    ),
    ListEmptyComponent: loading ? null : (
      <ListEmptyView
        emptyType={hasFailed ? 'errorData' : 'noData'}
        noDataTipText="暂无任何消息"
        errDataButtons={[{ title: '刷新', action: reload, bgColor: main }]}
      />
    ),
    onEndReached: reachEnd,
    onEndReachedThreshold: NEAR_END,
    ...endReports,
    showsVerticalScrollIndicator: false,
  };
}
