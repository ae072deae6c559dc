import { useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../../kit/bars/whiteSearchBar';
import { useLatest } from '../../../kit/form/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { sortBy } from '../../../services/request/page';
import { refreshRow } from '../../../kit/list/refreshRow';
import { usePages } from '../../../kit/list/usePages';
import { viewStyle } from '../../../look/viewStyle';
import { useToday } from '../../../kit/useToday';
import type { Navigation } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { telTool } from '../../../services/publicTool/telTool';
import { countWorkOrders, queryWorkOrder, queryWorkOrders } from '../api';
import type { CleanServiceOrder } from '../records';
import { useCounts } from '../../pieces/useCounts';
import { DayBar, daysToChoose, ownRange } from './DayBar';
import { StateBoxes } from './StateBoxes';
import { WorkOrderCard, type WorkOrderAction } from './WorkOrderCard';

/** The visits to clients, the latest first. */
export function WorkOrderTab({ navigation }: { navigation: Navigation }) {
  const [searchText, setSearchText] = useState<string>();
  const [day, setDay] = useState(0);
  const [range, setRange] = useState(ownRange);
  const [state, setState] = useState<number>();
  const [isUnpaidOnly, setUnpaidOnly] = useState(false);

  const days = daysToChoose(useToday(navigation), range);
  const { start, end } = days[day]!;
  const filters = {
    auntCustomerNamePhone: searchText,
    minServiceTime: start,
    maxServiceTime: end,
    state,
  };
  const counts = useCounts(filters, countWorkOrders);
  const pages = usePages(
    {
      ...filters,
      pageSize: 20,
      sortInfos: sortBy('serviceTime'),
      commissionFlag: isUnpaidOnly ? (1 as const) : undefined,
    },
    queryWorkOrders,
  );

  const updating = (order: CleanServiceOrder) => ({
    serverOrderId: order.id,
    updateOrder: () => void refreshRow(pages, order.id, queryWorkOrder),
  });
  const act = useLatest((action: WorkOrderAction, order: CleanServiceOrder) => {
    const service = {
      aboutProductId: order.productId ?? undefined,
      aboutProductname: order.productName ?? undefined,
    };
    if (action === 'callCustomer') void telTool.call(order.customerPhone);
    else if (action === 'gotoOrderDetail') {
      pageTool.navigate(navigation, 'CleanOrderDetail', { orderId: order.bizNo ?? '' });
    } else if (action === 'setCommission') {
      pageTool.navigate(navigation, 'SetupCommission', {
        ...updating(order),
        ...service,
        type: 'setupCommission',
      });
    } else {
      pageTool.navigate(navigation, 'AuntSelect', {
        ...updating(order),
        ...service,
        type: action,
        serviceTime: order.serviceTime ?? undefined,
      });
    }
  });

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="请输入客户手机号姓名，服务员手机号姓名"
        value={searchText}
        searchCallback={setSearchText}
      />
      <DayBar
        days={days}
        chosen={day}
        onChoose={setDay}
        onPickRange={(picked) => {
          setRange(picked);
          setDay(days.length - 1);
        }}
      />
      <StateBoxes
        counts={counts}
        state={state}
        onChoose={setState}
        isUnpaidOnly={isUnpaidOnly}
        onUnpaidOnly={setUnpaidOnly}
      />
      <PagedRows
        pages={pages}

        renderItem={(order, index) => (
          <WorkOrderCard order={order} index={index} onCellActionClick={act} />
        )}
        onPressItem={(order) => pageTool.navigate(navigation, 'WorkOrderDetail', updating(order))}
      />
    </View>
  );
}
