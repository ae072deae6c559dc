import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { askNobody } from './api';
import { queryWorkOrders, type WorkOrderFilters } from '../visits/api';
import type { CleanServiceOrder } from '../visits/records';
import { actOnVisit } from '../visits/actOnVisit';
import type { VisitAction } from '../visits/VisitButtons';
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
  const act = (action: VisitAction, visit: CleanServiceOrder) =>
    // From here every worker is offered, whatever she does.
    actOnVisit(navigation, action, { ...visit, productId: null, productName: null });

  return (
    <PagedRows
      pages={pages}
      renderItem={(order, index) => (
        <ServeRecord
          item={order}
          index={index}
          onCellActionClick={act}
          onPress={({ id }) =>
            pageTool.navigate(navigation, 'WorkOrderDetail', { serverOrderId: id })
          }
        />
      )}
    />
  );
}
