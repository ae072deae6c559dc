import { appConfig } from '../../config/appConfig';
import { awaitCustomerApp } from '../../services/publicTool/shop';
import { given } from '../../services/request/envelope';
import { type Page, type PageQuery, sortBy } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { BookEntry } from '../../shared/books/books';
import type {
  AssignAuntItem,
  CleanServiceOrder,
  PackageProject,
  ServiceReview,
  WorkOrderCounts,
} from './records';

export interface WorkOrderFilters {
  /** Part of the name or phone of a client or worker. */
  auntCustomerNamePhone?: string;
  /** Texts. */
  minServiceTime?: string;
  maxServiceTime?: string;
  state?: number;
  /** 1 for those without a commission. */
  commissionFlag?: 1;
  /** The order. */
  bizNo?: Id;
  customerId?: Id;
}

export const queryWorkOrders = (query: PageQuery & WorkOrderFilters) =>
  ask<Page<CleanServiceOrder>>('/b/cleanserviceorder/queryPageList', query);

export const countWorkOrders = (query: WorkOrderFilters) =>
  ask<WorkOrderCounts | null>('/b/cleanserviceorder/countStatistics', query);

export const queryWorkOrder = (id: Id) =>
  ask<CleanServiceOrder | null>('/b/cleanserviceorder/query', { id });

/** An appointment: the work order that comes of it. */
export interface NewWorkOrder {
  /** The order. */
  bizNo: Id;
  productId?: Id | null;
  productAttrId?: Id | null;
  productAttrValueId?: Id | null;
  priceId?: Id | null;
  buyNum: number;
  customerId?: Id | null;
  customerName?: string | null;
  customerPhone?: string | null;
  province?: string | null;
  city?: string | null;
  district?: string | null;
  address: string;
  notes: string;
  /** Epoch milliseconds as text. */
  serviceTime: string;
  auntList: CommissionLine[];
}

export const addWorkOrder = (order: NewWorkOrder) => change('/b/cleanserviceorder/add', order);

export const updateServiceTime = (id: Id, serviceTime: number) =>
  set('/b/cleanserviceorder/updateServiceTime', { id, serviceTime });

export const finishWorkOrder = (id: Id) => set('/b/cleanserviceorder/finish', { id });

export const cancelWorkOrder = (id: Id) => set('/b/cleanserviceorder/cancel', { id });

export const updateNotes = (id: Id, notes: string) =>
  set('/b/cleanserviceorder/updateNotes', { id, notes });

export const queryWorkOrderReceipts = (bizNo: Id) =>
  ask<Page<BookEntry>>('/b/shopbookkeep/queryPageList', {
    bizNo,
    pageSize: 100,
    sortInfos: sortBy('addTime'),
  });

/** A worker with her commission in fen. */
export interface CommissionLine {
  auntId: Id;
  auntCommission: number;
  leaderFlag?: number;
}

export const queryAssignableAunts = (query: {
  pageNum: number;
  assignDate?: number | string;
  /** 0 for those who are free. */
  assignFlag?: 0;
  auntNamePhone?: string;
  /** Names of services. */
  jobIntensionsList?: string[];
  shopId?: Id;
}) => ask<Page<AssignAuntItem>>('/b/cleanserviceorder/aunt/list', query);

export const assignAunts = (dispatch: {
  orderId: Id;
  auntList: CommissionLine[];
  commissionPayType?: number;
  notes: string;
}) => set('/b/cleanserviceorder/assignAunt', dispatch);

export const updateCommissions = (change: {
  id: Id;
  auntList: CommissionLine[];
  commissionPayType?: number;
  notes: string;
}) => set('/b/cleanserviceorder/updateCommission', change);

export const queryShops = () =>
  ask<Page<{ id: Id; name?: string | null }>>('/b/shop/queryPageList', { pageSize: 0 });

export const queryReview = (id: Id) =>
  ask<ServiceReview | null>('/b/cleanorderreview/queryByOrderId', { id });

/** What is left of a package, by the order that bought it. */
export const queryPackageProjects = (id: Id) =>
  ask<PackageProject[] | null>('/b/consumerpackage/queryPackageRelList', { id });

/** Address of the code with which a client reviews a visit. */
export async function queryReviewCode(workOrderId: Id): Promise<string> {
  await awaitCustomerApp();
  const code = await ask<{ imageUrl?: string | null } | null>(
    '/b/wechatminiwxa/queryMicroStoreQrcode',
    {
      customFlag: 1,
      wechatMini: {
        width: 300,
        auto_color: false,
        is_hyaline: false,
        appId: appConfig.cmpAppId,
        page: 'pages/service/evaluate/evaluate',
        scene: `id=${workOrderId}`,
      },
    },
  );
  return given(code?.imageUrl);
}
