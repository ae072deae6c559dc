import { useCallback, useState, type ReactElement } from 'react';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { usePages, type Pages } from '../../kit/list/usePages';
import type { Navigation } from '../../services/navigation/navigation';
import { me } from '../../services/login/session';
import { queryOrders, type HeDanListMode, type HeDanListQuery } from '../api';
import type { MergedOrder } from '../records';
import { HeDanCard } from './HeDanCard';

/** The lists that only one screen each shows; the square's tabs have plain ones. */
export const TorvinHetan_HeTanType = { HisHeDan: '3', AllianceDetail: '5' } as const;

const PAGE = 10;

export type OrderFilters = Omit<HeDanListQuery, 'pageNum' | 'pageSize'>;

/**
 * The orders of one of the back end's lists. Without filters none are asked for yet. Others change
 * them, too. The user may be far down before the phone knows where it is: the rows are then read
 * again in their place.
 */
export function useOrders(
  isUnion: HeDanListMode,
  filters: OrderFilters | undefined,
  choice?: OrderFilters,
) {
  const { selfLongitude, selfLatitude, ...others } = filters ?? {};
  return usePages<MergedOrder, HeDanListQuery>(
    filters && { ...others, pageSize: PAGE },
    (page) =>
      queryOrders(isUnion, { ...page, ...(isUnion === '2-1' && { publishUserId: me().id }) }),
    { choice, beside: { selfLongitude, selfLatitude } },
  );
}

/** Orders that the user narrows by one choice after the other. The same choice made again asks again. */
export function useNarrowedOrders(
  isUnion: HeDanListMode,
  start: OrderFilters,
  queryOf: (filters: OrderFilters) => OrderFilters | undefined = (filters) => filters,
) {
  const [filters, setFilters] = useState(start);
  const orders = useOrders(isUnion, queryOf(filters), filters);
  const narrow = (choice: OrderFilters) => setFilters((held) => ({ ...held, ...choice }));
  return { filters, orders, narrow };
}

interface HeDanListProps {
  orders: Pages<MergedOrder>;
  navigation: Navigation;
  share: (order: MergedOrder) => void;
  /** Stays at the top. */
  bar?: ReactElement;
  /** Scrolls away above it. */
  listHeaderComponent?: ReactElement | null;
  noDataTip?: string;
  /** The user's own: there is nobody to call. */
  isOwn?: boolean;
  endRoom?: number;
  onRefresh?: () => void;
  isLocked?: boolean;
}

/** Merged orders, wherever they are listed. */
export function HeDanList({
  orders,
  navigation,
  share,
  bar,
  listHeaderComponent,
  noDataTip = '这里空空如也~',
  isOwn,
  endRoom,
  onRefresh,
  isLocked,
}: HeDanListProps) {
  const open = useCallback(
    // A second tap finds the order on its way.
    ({ id }: MergedOrder) => navigation.isFocused() && navigation.push?.('HeDanDetails', { id }),
    [navigation],
  );
  const drawOrder = useCallback(
    (order: MergedOrder) => <HeDanCard order={order} onPress={open} share={share} isOwn={isOwn} />,
    [open, share, isOwn],
  );
  return (
    <PagedSectionList
      pages={orders}
      renderItem={drawOrder}
      bar={bar}
      header={listHeaderComponent}
      emptyText={noDataTip}
      footerWords={footerWords}
      endRoom={endRoom}
      onRefresh={onRefresh}
      isLocked={isLocked}
    />
  );
}

const footerWords = { loading: '加载中', end: '没有更多了哦～' };
