import { useRef } from 'react';
import { RefreshControl, type LayoutChangeEvent } from 'react-native';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { PagedRowsHandle } from './usePagedRows';

const { main } = viewStyle.background;

type Pages = Pick<PagedRowsHandle, 'loading' | 'hasFailed' | 'reload' | 'reachEnd'>;

/** What a list over paged rows hands to the phone's list view. */
export function usePagedListProps({ loading, hasFailed, reload, reachEnd }: Pages) {
  const height = useRef(0);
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
    onEndReachedThreshold: 0.1,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
    },
    // A list too short to scroll reports its end only once for each length.
    onContentSizeChange: (_width: number, content: number) => {
      if (content <= height.current) reachEnd();
    },
    showsVerticalScrollIndicator: false,
  };
}
