import type { Id, Sent } from '../../services/request/sent';
import type { CleaningOrder } from '../orders/records';
import type { CleanServiceOrder } from './records';

export const TRouterNameEnum_Cleaning_WorkOrder = {
  WorkOrderDetail: 'WorkOrderDetail',
  AuntSelect: 'AuntSelect',
  SetupCommission: 'SetupCommission',
  AdditionalInfo: 'AdditionalInfo',
  CleanOrderDetail: 'CleanOrderDetail',
  ServiceReminder: 'ServiceReminder',
  SaleRemarked: 'SaleRemarked',
  SelectSalesOwner: 'SelectSalesOwner',
  CollectMoney: 'CollectMoney',
  EvaluateDetail: 'EvaluateDetail',
  WorkOrderReminder: 'WorkOrderReminder',
} as const;

/** A worker chosen for a work order; the commission is the typed yuan amount. */
export interface DispatchedAunt {
  id: Id;
  name: string;
  phone?: string;
  leaderFlag?: number;
  auntCommission?: string | number;
}

/** An appointment, made or not, as the dispatch screens show it above the workers. */
export type AppointmentSummary = Sent<{
  serviceTime: string | number;
  productName: string;
  customerName: string;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber: string;
  notes: string;
  serviceRemark: string;
  state: number;
}>;

interface Dispatch {
  serverOrderId?: Id;
  auntList?: DispatchedAunt[];
  serviceOrderInfo?: AppointmentSummary;
  /** Gets the workers only for an appointment that is not yet made. */
  updateOrder?: (aunts?: DispatchedAunt[]) => void;
}

interface Employee {
  id: Id;
  name: string;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    WorkOrderDetail: { serverOrderId: Id; updateOrder?: () => void };
    AuntSelect: Dispatch & {
      type: 'dispatchOrder' | 'dispatchOrderAgain' | 'CreateAppointment';
      /** Epoch milliseconds, also as text. */
      serviceTime?: string | number;
      aboutProductId?: Id;
      aboutProductname?: string;
    };
    SetupCommission: Dispatch & {
      type:
        | 'dispatchOrder'
        | 'dispatchOrderAgain'
        | 'updateCommission'
        | 'setupCommission'
        | 'CreateAppointment';
    };
    AdditionalInfo: { orderInfo: CleaningOrder };
    CleanOrderDetail: { orderId: Id };
    ServiceReminder: { orderId: Id; remark?: string };
    SaleRemarked: { orderId: Id; remark?: string };
    SelectSalesOwner: {
      selectOwner?: Employee;
      onSelectEmployee?: (employee: Employee) => void;
    };
    CollectMoney: { orderId: Id; buyerUserId: Id };
    EvaluateDetail: { serverOrder: CleanServiceOrder };
    WorkOrderReminder: { orderId: Id; remark?: string };
  }
}
