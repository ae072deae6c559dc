import type { Id, Sent } from '../../services/request/sent';
import { orderRoutes } from '../orders/routes';
import type { AuntAssignRecord, CleanServiceOrder } from './records';

/** Other modules know the routes of the visits and of the orders as one table. */
export const TRouterNameEnum_Cleaning_WorkOrder = {
  WorkOrderDetail: 'WorkOrderDetail',
  AuntSelect: 'AuntSelect',
  SetupCommission: 'SetupCommission',
  EvaluateDetail: 'EvaluateDetail',
  WorkOrderReminder: 'WorkOrderReminder',
  ...orderRoutes,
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
  auntAssignRecordList: AuntAssignRecord[];
}>;

interface Dispatch {
  serverOrderId?: Id;
  auntList?: DispatchedAunt[];
  serviceOrderInfo?: AppointmentSummary;
  /** Gets the workers only for an appointment that is not yet made. */
  updateOrder?: (aunts?: DispatchedAunt[]) => void;
}

declare module '../../services/navigation/routeGroup' {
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
    EvaluateDetail: { serverOrder: CleanServiceOrder };
    WorkOrderReminder: { orderId: Id; remark?: string };
  }
}
