import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { refreshRow } from '../../kit/list/refreshRow';
import { usePages } from '../../kit/list/usePages';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { askNobody } from './api';
import { queryWorkOrder, queryWorkOrders, type WorkOrderFilters } from '../visits/api';
import type { CleanServiceOrder } from '../visits/records';
import type { VisitAction } from '../visits/list/VisitButtons';
import { ServeRecord } from './ServeRecord';

interface ClientList3Props {
  /** What narrows the list: a client, or an order. */
  params: WorkOrderFilters;
  navigation: Navigation;
}

/** The visits of a client or of a package, the latest first. */
export function ClientList3({ params, navigation }: ClientList3Props) {
  const isNarrowed = Object.values(params).some(Boolean);
  const pages = usePages(
    { pageSize: 20, sortInfos: sortBy('serviceTime'), ...params },
    isNarrowed ? queryWorkOrders : askNobody,
  );
  const updating = (order: CleanServiceOrder) => ({
    serverOrderId: order.id,
    updateOrder: () => void refreshRow(pages, order.id, queryWorkOrder),
  });

  function act(action: VisitAction, order: CleanServiceOrder) {
    if (action === 'callCustomer') void telTool.call(order.customerPhone);
    else if (action === 'setCommission') {
      pageTool.navigate(navigation, 'SetupCommission', {
        ...updating(order),
        type: 'updateCommission',
      });
    } else {
      pageTool.navigate(navigation, 'AuntSelect', {
        ...updating(order),
        type: 'dispatchOrder',
        serviceTime: order.serviceTime ?? undefined,
      });
    }
  }

  return (
    <PagedRows
      pages={pages}
      renderItem={(order, index) => (
        <ServeRecord
          item={order}
          index={index}
          onCellActionClick={act}
          midlePress={() => pageTool.navigate(navigation, 'WorkOrderDetail', updating(order))}
        />
      )}
    />
  );
}
