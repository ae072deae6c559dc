import { getUrl } from '../app/urlRegistry';
import { HTTP_ClueManage } from '../leads/routes';
import { appConfig } from '../config/appConfig';
import { given } from '../services/request/envelope';
import { sortBy, type Page, type PageQuery } from '../services/request/page';
import { request } from '../services/request/request';
import type { Id, Sent, SentText } from '../services/request/sent';
import type {
  AssignAuntItem,
  AuntCleanServiceSchedule,
  ChosenService,
  CleaningClient,
  CleaningOrder,
  CleanServiceOrder,
  ClientAddress,
  ClientCouponRecord,
  ClientPackage,
  DistributedService,
  FoundClient,
  LoggedAction,
  OfflineAccount,
  OfflineBookkeepEntry,
  OrderCounts,
  OrderSource,
  PackageProject,
  ServiceItem,
  ServiceItemDetail,
  ServiceProduct,
  ServiceReview,
  WorkOrderCounts,
  WorkOrderReceipt,
} from './records';
import type { PayAccount } from './routes';

/** For a list whose owner is not known: without the owner's id the back end would answer with everybody's rows. */
export const askNobody = async () => ({ dataList: [], totalCount: 0 });

/** The shop's collection accounts, which come as one page. */
export async function queryPayAccounts() {
  const accounts = await request.post<PayAccount[] | null>(
    '/b/companyacctsetting/queryShopList',
    {},
  );
  return { dataList: accounts, totalCount: accounts?.length ?? 0 };
}

/** What was done to an order or a work order, newest first. */
export const queryLog = (actionKey: Id) =>
  request.post<Page<LoggedAction>>('/b/actionlog/queryPageList', {
    actionKey,
    pageSize: 0,
    sortInfos: sortBy('addTime'),
  });

/* Work orders */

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
  request.post<Page<CleanServiceOrder>>('/b/cleanserviceorder/queryPageList', query);

export const countWorkOrders = (query: WorkOrderFilters) =>
  request.post<WorkOrderCounts | null>('/b/cleanserviceorder/countStatistics', query);

export const queryWorkOrder = (id: Id) =>
  request.post<CleanServiceOrder | null>('/b/cleanserviceorder/query', { id });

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

export const addWorkOrder = (order: NewWorkOrder) =>
  request.post('/b/cleanserviceorder/add', order);

export const updateServiceTime = (id: Id, serviceTime: number) =>
  request.post('/b/cleanserviceorder/updateServiceTime', { id, serviceTime });

export const finishWorkOrder = (id: Id) => request.post('/b/cleanserviceorder/finish', { id });

export const cancelWorkOrder = (id: Id) => request.post('/b/cleanserviceorder/cancel', { id });

export const updateNotes = (id: Id, notes: string) =>
  request.post('/b/cleanserviceorder/updateNotes', { id, notes });

export const queryWorkOrderReceipts = (bizNo: Id) =>
  request.post<Page<WorkOrderReceipt>>('/b/shopbookkeep/queryPageList', {
    bizNo,
    pageSize: 100,
    sortInfos: sortBy('addTime'),
  });

/* Dispatch */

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
}) => request.post<Page<AssignAuntItem>>('/b/cleanserviceorder/aunt/list', query);

export const assignAunts = (dispatch: {
  orderId: Id;
  auntList: CommissionLine[];
  commissionPayType?: number;
  notes: string;
}) => request.post('/b/cleanserviceorder/assignAunt', dispatch);

export const updateCommissions = (change: {
  id: Id;
  auntList: CommissionLine[];
  commissionPayType?: number;
  notes: string;
}) => request.post('/b/cleanserviceorder/updateCommission', change);

export const querySchedule = (query: {
  pageNum: number;
  phoneAndName?: string;
  /** Ids of services. */
  jobIntensionsList?: Id[];
  startTime: number;
  endTime: number;
}) =>
  request.post<Page<AuntCleanServiceSchedule>>(
    '/b/cleanserviceorder/auntCleanServiceScheduleStatistics',
    query,
  );

/** Cleaning services, by which workers are looked for. */
export const queryServiceProducts = () =>
  request.post<Page<ServiceProduct>>('/b/product/queryDictionary', {
    cateId: 11,
    showCateId: 2,
  });

export const queryShops = () =>
  request.post<Page<{ id: Id; name?: string | null }>>('/b/shop/queryPageList', { pageSize: 0 });

export const queryReview = (id: Id) =>
  request.post<ServiceReview | null>('/b/cleanorderreview/queryByOrderId', { id });

/* Orders */

export interface OrderFilters {
  buyerUserNamePhone?: string;
  /** 0 single services, 2 packages. */
  orderType: 0 | 2 | null;
  combineState?: number;
}

export const queryOrders = (query: PageQuery & OrderFilters & { newFlag: 1 | null }) =>
  request.post<Page<CleaningOrder>>('/b/order/queryPageList', query);

export const countOrders = (query: OrderFilters) =>
  request.post<OrderCounts | null>('/b/order/countStatistics', query);

export const queryOrder = (id: Id) =>
  request.post<CleaningOrder | null>('/b/order/queryInfo', { id });

export const closeOrder = (id: Id) => request.post('/b/order/cancel', { id });

/** An order for a client. Empty texts stand for what was not given. */
export interface InsteadOrder {
  address: {
    address: string;
    addressId?: Id;
    city: string;
    district: string;
    houseNumber: string;
    latitude: number;
    longitude: number;
    name: string;
    phone: string;
    province: string;
  };
  channelNo: string;
  /** Missing for a new client. */
  customerId?: Id;
  goodsList: { buyNum: number; priceId: Id }[];
  name: string;
  phone: string;
  orderSource: string;
  orderType: 0 | 2;
  payCash: number;
  /** Missing when the client's balance pays. */
  payType?: number;
  payRemark: string;
  saleCommission: number | null;
  saleUserId: Id;
  serviceRemark: string;
  serviceTime: string;
}

export const createInsteadOrder = async (order: InsteadOrder): Promise<CleaningOrder> =>
  given(await request.post<CleaningOrder | null>('/b/order/createInsteadOrder', order));

/** How an order is to be paid; without an account by the client's balance. */
export const updatePayInfo = (payment: {
  id: Id;
  payCash: number;
  payRemark?: string;
  payType?: number;
}) => request.post('/b/order/updatePayInfo', payment);

/** Books an order as paid in the way that was stored with it. */
export const payOrderByOffline = (orderId: Id) =>
  request.post('/core/pay/payOrderByOffline', { orderId });

export const updateAdditionalInfo = (info: {
  id: Id;
  channelNo: string;
  saleCommission: number;
  saleUserId?: Id;
  orderSource: string;
  commissionPayType?: number;
}) => request.post('/b/order/updateAdditionalInfo', info);

export const updateServiceRemark = (id: Id, serviceRemark: string) =>
  request.post('/b/order/updateServiceRemark', { id, serviceRemark });

export const updateAfterSaleRemark = (id: Id, afterSaleRemark: string) =>
  request.post('/b/order/updateAfterSaleRemark', { id, afterSaleRemark });

export const queryOrderGoods = (id: Id) =>
  request.post<
    | Sent<{
        buyNum: number;
        priceId: Id;
        attrContent: string;
        salePrice: number;
        productName: string;
      }>[]
    | null
  >('/b/ordergoods/queryListByOrderId', { id });

export const queryOrderSources = () =>
  request.post<Page<OrderSource>>('/b/cleanordersource/queryPageList', {});

export const addOrderSource = (content: string) =>
  request.post('/b/cleanordersource/add', { content });

/** The staff, who may be credited with a sale. */
export const querySellers = (query: { pageNum: number }) =>
  request.post<Page<Sent<{ id: Id; name: string; nickname: string; shopName: string }>>>(
    '/b/employee/queryPageList',
    query,
  );

/* Clients */

export const queryClients = (query: PageQuery & { customerSearchKey: string }) =>
  request.post<Page<CleaningClient>>('/b/customer/queryPageInfoList', query);

export const queryClient = (id: Id) =>
  request.post<CleaningClient | null>('/b/customer/query', { id });

export const queryClientByPhone = (phone: string) =>
  request.post<Sent<{ id: Id; headImgUrl: string }> | null>('/b/customer/queryByPhone', { phone });

/** The newest lead with the phone. */
export async function queryClueByPhone(customerPhone: string) {
  const page = await request.post<Page<Sent<{ id: Id; customerId: Id; customerName: string }>>>(
    getUrl(HTTP_ClueManage.queryClueList),
    { customerPhone, sortInfos: sortBy('optTime') },
  );
  return page?.dataList?.[0];
}

export const queryAuntByPhone = (phone: string) =>
  request.post<Sent<{ id: Id; identity: { name: string } }> | null>(
    '/b/aunt/queryAuntDetailByPhone',
    { phone },
  );

export const updateClientRemark = (id: Id, phone: string, remark: string) =>
  request.post('/b/customer/update', { id, phone, remark });

/* Addresses */

export const searchClientsByPhone = (query: PageQuery & { phoneLike: string }) =>
  request.post<Page<FoundClient>>('/b/customeraddress/queryPageListByLikePhone', query);

export const queryAddresses = (query: PageQuery & { customerId: Id }) =>
  request.post<Page<ClientAddress>>('/b/customeraddress/queryPageList', query);

export const queryAddress = (id: Id) =>
  request.post<ClientAddress | null>('/b/customeraddress/query', { id });

/** An address as the form writes it. */
export interface AddressBody {
  customerId?: Id;
  name: string;
  phone: string;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber: string;
  longitude: number;
  latitude: number;
  defaultFlag: number;
}

/** Answers with a value once the address is kept. */
export const addAddress = (address: AddressBody) =>
  request.post<unknown>('/b/customeraddress/add', address);

export const updateAddress = (address: AddressBody & { id: Id }) =>
  request.post<unknown>('/b/customeraddress/update', address);

/** Makes an address the one where the client is usually served. */
export const resetDefaultAddress = (customerId: Id, id: Id) =>
  request.post<unknown>('/b/customeraddress/resetDefault', { customerId, id, defaultFlag: 1 });

/* What clients have paid in advance */

export const queryOfflineAccount = (userId?: Id) =>
  request.post<OfflineAccount | null>('/b/customerofflineaccount/queryOffline', { userId });

export const queryOfflineEntries = (query: { userId: Id; pageNum: number }) =>
  request.post<Page<OfflineBookkeepEntry>>('/b/customerofflineaccount/queryOfflineBookkeep', {
    pageSize: 20,
    ...query,
  });

interface OfflineChange {
  userId: Id;
  principal: number | '';
  giveCash: number | '';
}

/** Both answer with a value once the money is booked. */
export const rechargeOffline = (change: OfflineChange & { payType: number }) =>
  request.post<unknown>('/b/customerofflineaccount/rechargeOffline', change);

export const deductOffline = (change: OfflineChange) =>
  request.post<unknown>('/b/customerofflineaccount/deductOffline', change);

/** Those that can still be used. */
export const queryCoupons = (query: { receiverId: Id; pageNum: number }) =>
  request.post<Page<ClientCouponRecord>>('/b/coupon/queryPageList', {
    pageSize: 20,
    state: 0,
    minExpireTime: Date.now(),
    ...query,
  });

export const countPackages = (id?: Id) =>
  request.post<number | null>('/b/consumerpackage/queryCount', { id });

/** Those that are still running. */
export const queryPackages = (query: { receiverId: Id; pageNum: number }) =>
  request.post<Page<ClientPackage>>('/b/consumerpackage/queryPageList', {
    state: 1,
    pageSize: 20,
    sortInfos: sortBy('addTime'),
    ...query,
  });

export const queryPackage = (id: Id) =>
  request.post<ClientPackage | null>('/b/consumerpackage/query', { id });

/** What is left of a package, by the order that bought it. */
export const queryPackageProjects = (id: Id) =>
  request.post<PackageProject[] | null>('/b/consumerpackage/queryPackageRelList', { id });

/* Services */

export const queryServiceItems = (
  query: PageQuery & {
    showCateIdList: number[];
    /** 1 for packages. */
    isPackage: 0 | 1;
    isHavingPrice?: number;
    state?: number;
    isSingleAttr?: number;
    id?: Id;
  },
) => request.post<Page<ServiceItem>>('/b/serviceproject/queryPageList', query);

export const queryServiceItem = (id: Id) =>
  request.post<ServiceItemDetail | null>('/b/serviceproject/query', { id });

/** A service or package as the form writes it; which fields it has depends on its type. */
export interface ServiceItemBody {
  type: number;
  name: string;
  icon: string;
  sellingPoint: string;
  effectiveDays: 0;
  needLog: true;
  salePrice?: number;
  unitId?: number;
  floorNum?: SentText;
  publishRelCreateFormList?: { num: SentText | undefined; priceId: Id }[];
}

export const addServiceItem = (item: ServiceItemBody) =>
  request.post('/b/serviceproject/add', item);

export const updateServiceItem = (item: ServiceItemBody & { id: Id }) =>
  request.post('/b/serviceproject/update', item);

/** Puts a service on sale (1) or takes it off (0). */
export const updateProductState = (id: Id, state: 0 | 1) =>
  request.post('/b/product/updateState', { id, state });

/** Services with a price, which a package can include. */
export const queryPricedProducts = (query: PageQuery & { excludeProductId?: Id }) =>
  request.post<Page<ChosenService>>('/b/product/queryPageList', {
    state: 1,
    isHavingPrice: 1,
    showCateId: 2,
    isPackage: 0,
    ...query,
  });

/** What a price can be for, as choices. */
export async function queryUnitList() {
  const units = await request.post<{ id: Id; name?: string | null }[] | null>(
    '/b/itemunit/queryList',
  );
  return (units ?? []).map(({ id, name }) => ({ value: id, text: name }));
}

/** The gallery's icons of a colour, all at once. */
export async function queryServiceIcons({ colorType }: { colorType: number; pageNum: number }) {
  const page = await request.post<Page<{ imageUrl?: string | null }>>(
    '/b/gallery/loadCleanServiceImagesByColor',
    { colorType, pageNum: 0, pageSize: 1000 },
  );
  return { dataList: page?.dataList, totalCount: page?.dataList?.length };
}

/* Mini programs and distribution */

/** Address of the code with which a client reviews a visit. */
export async function queryReviewCode(workOrderId: Id): Promise<string> {
  const code = await request.post<{ imageUrl?: string | null } | null>(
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

/** Address of the code that opens a service; `scene` is the key of what it carries. */
export async function queryServiceCode(scene: string): Promise<string> {
  const code = await request.post<{ miniUrl?: string | null } | null>(
    '/b/wechatminiwxa/getCustomerCodeUnlimit',
    {
      auto_color: false,
      is_hyaline: true,
      page: 'pages/goods/goods',
      scene,
      width: 150,
      appId: appConfig.cmpAppId,
    },
  );
  return given(code?.miniUrl);
}

export const queryDistributedServices = (query: { pageNum: number; nameLike: string }) =>
  request.post<Page<DistributedService>>('/b/product/dist/queryPageList', query);

/** Fails, with the back end's own words, for a company without a micro store. */
export const checkMicroStore = () => request.post('/b/wechatminiwxa/checkMicroStoreExist', {});

export const queryDistributor = () =>
  request.post<{ isDistributor?: boolean | null } | null>('/b/dist/config/query');
