import type { Id } from '../../services/request/sent';
import type { OrderRecord } from '../../shared/order/api';

export const orderRoutes = {
  AdditionalInfo: 'AdditionalInfo',
  CleanOrderDetail: 'CleanOrderDetail',
  ServiceReminder: 'ServiceReminder',
  SaleRemarked: 'SaleRemarked',
  SelectSalesOwner: 'SelectSalesOwner',
  CollectMoney: 'CollectMoney',
} as const;

interface Employee {
  id: Id;
  name: string;
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    AdditionalInfo: { orderInfo: OrderRecord };
    CleanOrderDetail: { orderId: Id };
    ServiceReminder: { orderId: Id; remark?: string };
    SaleRemarked: { orderId: Id; remark?: string };
    SelectSalesOwner: {
      selectOwner?: Employee;
      onSelectEmployee?: (employee: Employee) => void;
    };
    CollectMoney: { orderId: Id; buyerUserId: Id };
  }
}
