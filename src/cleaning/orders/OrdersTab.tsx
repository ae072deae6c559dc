import { useCallback, useState } from 'react';
import { Alert, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/isSame';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { countOrders, queryOrders, type OrderFilters } from './api';
import type { CleaningOrder, OrderCounts } from './records';
import { useCounts } from '../pieces/useCounts';
import { OrderCard } from './OrderCard';
import { OrderFilterBar } from './OrderFilterBar';
import type { OrderAction } from './orderStates';
import { useCloseOrder } from './useCloseOrder';

const noCounts: OrderCounts = {
  totalNum: 0,
  unpaidNum: 0,
  paidNum: 0,
  completedNum: 0,
  cancelledNum: 0,
  newNum: 0,
};

/** What clients have ordered. */
export function OrdersTab({ navigation }: { navigation: Navigation }) {
  const [filters, setFilters] = useState<OrderFilters>({ orderType: null });
  const [isNewOnly, setNewOnly] = useState(false);
  const counts = useCounts(filters, countOrders, noCounts);
  const pages = usePages(
    { ...filters, newFlag: isNewOnly ? (1 as const) : null, sortInfos: sortBy('addTime') },
    queryOrders,
    { quiet: true },
  );
  const close = useCloseOrder((id, { orderAddress, ...fields }) =>
    // A single order names its address by another word than the orders of a page.
    pages.change(id, orderAddress ? { ...fields, orderAddressVo: orderAddress } : fields),
  );

  const act = useCallback(
    (action: OrderAction, order: CleaningOrder) => {
      const { id: orderId } = order;
      const appoint = () => pageTool.navigate(navigation, 'CreateAppointment', { orderId });
      const steps: Record<OrderAction, () => void> = {
        callCustomer: () => void telTool.call(order.buyerUserPhone),
        closeOrder: () => void close(orderId),
        watchServerRecord: () => pageTool.navigate(navigation, 'AppointmentRecord', { orderId }),
        proxyCreateOrder: () => pageTool.navigate(navigation, 'ValetOrder', { orderId }),
        createServerRecord() {
          if (!isSame(order.combineState, 0)) return appoint();
          Alert.alert('提示', '当前订单尚未支付,确定创建预约?', [
            { text: '取消' },
            { text: '确定', onPress: appoint },
          ]);
        },
      };
      steps[action]();
    },
    [navigation, close],
  );

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="请输入客户姓名/手机号"
        value={filters.buyerUserNamePhone}
        searchCallback={(text) => setFilters({ ...filters, buyerUserNamePhone: text })}
      />
      <OrderFilterBar
        filters={filters}
        counts={counts}
        onChange={setFilters}
        isNewOnly={isNewOnly}
        onNewOnly={setNewOnly}
      />
      <PagedRows
        pages={pages}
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
