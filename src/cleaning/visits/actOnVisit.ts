import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import type { CleanServiceOrder } from './records';
import type { VisitAction } from './VisitButtons';

/** Does what a button on a visit's card says. */
export function actOnVisit(
  navigation: Navigation,
  action: VisitAction,
  visit: CleanServiceOrder,
  /** The first setting of a commission takes no notes. */
  commission: 'setupCommission' | 'updateCommission' = 'updateCommission',
  /** Its workers or their commissions were set. */
  updateOrder?: () => void,
) {
  const { id: serverOrderId, serviceTime, productId, productName } = visit;
  if (action === 'callCustomer') void telTool.call(visit.customerPhone);
  else if (action === 'setCommission') {
    pageTool.navigate(navigation, 'SetupCommission', {
      serverOrderId,
      type: commission,
      updateOrder,
    });
  } else {
    pageTool.navigate(navigation, 'AuntSelect', {
      serverOrderId,
      serviceOrderInfo: visit,
      type: action,
      serviceTime: serviceTime ?? undefined,
      aboutProductId: productId ?? undefined,
      aboutProductname: productName ?? undefined,
      updateOrder,
    });
  }
}
