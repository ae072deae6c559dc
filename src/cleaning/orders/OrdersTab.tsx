/*
 * Shows the orders page by page below a search bar and a filter bar, and carries out what is
 * pressed on a card. The filters and the switch for new orders live here; a change of either gives
 * `usePages` a new query, while the counts depend on the filters alone. A press on a card's button
 * reaches `act` with the action and the order, and leads to a screen, a call or the closing of the
 * order.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { useLatest } from '../../kit/useLatest';
import { useSend } from '../../kit/sending/useSend';
import { confirm } from '../../services/feedback/confirm';
import { isSame } from '../../services/values/isSame';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { closeOrder, countOrders, queryOrders, type OrderFilters } from './api';
import { OrderCard } from './OrderCard';
import { OrderFilterBar } from './OrderFilterBar';
import { CLOSED, type OrderAction } from './orderStates';
import { stillInState } from './stillInState';
import type { OrderRecord } from '../../shared/order/api';

/** What clients have ordered. */
export function OrdersTab({ navigation }: { navigation: Navigation }) {
  // Without a `combineState` the bar marks 全部状态.
  const [filters, setFilters] = useState<OrderFilters>({ orderType: null });
  const [isNewOnly, setNewOnly] = useState(false);
  // `isNewOnly` is no part of this query, so the switch loads the list anew but not the counts.
  const counts = useLoad(countOrders, [filters], { quiet: true, onlyAfterChange: true });
  const pages = usePages(
    { ...filters, newFlag: isNewOnly ? (1 as const) : null, sortInfos: sortBy('addTime') },
    queryOrders,
    { quiet: true, onlyAfterChange: true },
  );
  const { send: close } = useSend({
    send: async ({ id, combineState }: OrderRecord) => {
      // Has to come first and be awaited: when it throws because the order has left the state its
      // card showed, nothing is sent to close it.
      await stillInState(id, combineState);
      await closeOrder(id);
    },
    done: '操作成功',
    stays: true,
    // At once, so that nothing is offered that would be refused.
    tell: (_, { id }) => pages.change(id, { combineState: CLOSED }),
  });

  const act = useLatest((action: OrderAction, order: OrderRecord) => {
    const { id: orderId } = order;
    const appoint = () => pageTool.navigate(navigation, 'CreateAppointment', { orderId });
    // The `Record` type makes the compiler ask for a step for each `OrderAction`, so an action
    // added there can't be forgotten here.
    const steps: Record<OrderAction, () => void> = {
      callCustomer: () => void telTool.call(order.buyerUserPhone),
      closeOrder: () => void close(order),
      watchServerRecord: () => pageTool.navigate(navigation, 'AppointmentRecord', { orderId }),
      proxyCreateOrder: () => pageTool.navigate(navigation, 'ValetOrder', { orderId }),
      createServerRecord() {
        // A package in state 1 goes straight to the appointment; an order in state 0 is asked
        // about first, with `appoint` handed to `confirm`.
        if (isSame(order.combineState, 0))
          confirm('当前订单尚未支付,确定创建预约?', '确定', appoint);
        else appoint();
      },
    };
    steps[action]();
  });

  // List and counts come from separate requests, so both are loaded to keep the numbers in step
  // with the rows.
  const refresh = () => {
    pages.refresh();
    counts.load();
  };

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="请输入客户姓名/手机号"
        value={filters.buyerUserNamePhone}
        searchCallback={(text) => setFilters({ ...filters, buyerUserNamePhone: text })}
        onRepeat={refresh}
      />
      <OrderFilterBar
        filters={filters}
        counts={counts.value}
        onChange={setFilters}
        isNewOnly={isNewOnly}
        onNewOnly={setNewOnly}
      />
      <PagedRows
        pages={pages}
        onRefresh={refresh}
        renderItem={(order, index) => (
          <OrderCard
            order={order}
            index={index}
            onCellActionClick={act}
            onPress={() => pageTool.navigate(navigation, 'CleanOrderDetail', { orderId: order.id })}
          />
        )}
      />
    </View>
  );
}
