import type { Id, Sent, SentText } from '../services/request/sent';

/* Money is fen; times are epoch milliseconds unless they are called texts. */

/* Clients */

export type ClientAddress = Sent<{
  id: Id;
  customerId: Id;
  /** Who is met there. */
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
}>;

export type CleaningClient = Sent<{
  id: Id;
  name: string;
  phone: string;
  /** 1 man, 2 woman. */
  sex: number;
  headImgUrl: string;
  /** The one where the client is served unless told otherwise. */
  address: ClientAddress;
  balance: number;
  packageNum: number;
  couponNum: number;
  /** Text. */
  addTime: string;
  shopName: string;
  remark: string;
  /** Text. */
  lastedConsumerTime: string;
  consumerAllMoney: number;
  consumerAllCount: number;
}>;

/** A client with all addresses, as the search by phone finds them. */
export type FoundClient = Sent<{
  id: Id;
  name: string;
  phone: string;
  customerAddressVOList: ClientAddress[];
}>;

/** What a client has paid in advance. */
export type OfflineAccount = Sent<{
  principal: number;
  giveCash: number;
  /** Both together. */
  balance: number;
}>;

export type OfflineBookkeepEntry = Sent<{
  title: string;
  /** Text. */
  addTime: string;
  addUserName: string;
  /** 1 money in, anything else money out. */
  inOutType: number;
  inMoney: number;
  payMoney: number;
}>;

export type ClientCouponRecord = Sent<{
  parvalue: number;
  /** The least amount of an order that it can be used for. */
  usePrice: number;
  /** 0 for every service. */
  productFlag: number;
  /** Texts. */
  effectTime: string;
  expireTime: string;
  addTime: string;
}>;

/** Visits that a client has bought together and uses one by one. */
export type ClientPackage = Sent<{
  id: Id;
  /** The order that bought it: appointments refer to it. */
  orderNo: Id;
  packageName: string;
  /** 1 running, 2 expired, 3 revoked, 4 used up. */
  state: number;
  payState: number;
  serviceAllNum: number;
  useAllNum: number;
  /** Texts; one without an end never expires. */
  addTime: string;
  expirationTime: string;
  shopName: string;
  orderAddressVo: { name: string; phone: string };
  province: string;
  city: string;
  district: string;
  address: string;
  receiverPhone: string;
  relVoList: {
    productName: string;
    productAttrValueName: string;
    serviceNum: number;
    useNum: number;
    unitName: string;
  }[];
}>;

/** A service of a package, with the visits bought and used. */
export type PackageProject = Sent<{
  productId: Id;
  productName: string;
  productAttrValueName: string;
  productAttrId: Id;
  productAttrValueId: Id;
  priceId: Id;
  serviceNum: number;
  useNum: number;
}>;

/* Orders */

/** What a client has bought: one service or a package of visits. */
export type CleaningOrder = Sent<{
  id: Id;
  title: string;
  /** 0 a single service, 2 a package. */
  orderType: number;
  /** 0 unpaid, 1 under way, 2 completed, 3 closed. */
  combineState: number;
  /** 0 until it is completed or closed. */
  state: number;
  payCash: number;
  totalAmount: number;
  offerAmount: number;
  payRemark: string;
  payType: number;
  payTypeName: string;
  payTime: number;
  addTime: number;
  shopId: Id;
  shopName: string;
  addUserName: string;
  buyerUserId: Id;
  buyerUserName: string;
  buyerUserPhone: string;
  /** Set when the company ordered for the client: only then is it paid here. */
  isInsteadOrder: number;
  requireInfo: string;
  /** For the workers. */
  serviceRemark: string;
  /** For the company alone. */
  afterSaleRemark: string;
  saleUserId: Id;
  saleUserName: string;
  saleCommission: number;
  commissionPayType: number;
  commissionPayTypeName: string;
  channelNo: string;
  orderSource: string;
  totalGoodsNum: number;
  usedGoodsNum: number;
  serviceOrderNum: number;
  newFlag: number;
  serviceTime: number;
  productIds: Id;
  orderGoodsList: { productId: Id; buyNum: number }[];
  /** In a page of orders the same record comes as `orderAddressVo`. */
  orderAddress: ClientAddress;
  orderAddressVo: ClientAddress;
}>;

export type OrderCounts = Sent<{
  totalNum: number;
  unpaidNum: number;
  paidNum: number;
  completedNum: number;
  cancelledNum: number;
  newNum: number;
}>;

/** A place where orders come from, as the shop names it. */
export interface OrderSource {
  id: Id;
  content?: string | null;
}

/* Work orders */

export type AuntAssignRecord = Sent<{
  auntId: Id;
  auntName: string;
  auntPhone: string;
  /** 1 for the one who leads the others. */
  leaderFlag: number;
  auntCommission: number;
  commissionPayTypeName: string;
  /** 1 once a later dispatch has replaced her. */
  historyFlag: number;
  startWorkSignTime: number;
  endWorkSignTime: number;
}>;

/** One visit to a client, on which workers are sent. */
export type CleanServiceOrder = Sent<{
  id: Id;
  /** 0 without workers, 1 to be done, 2 done, 3 cancelled. */
  state: number;
  serviceTime: number;
  /** The order that it belongs to. */
  bizNo: Id;
  /** 1 made from a sold order, whose payment is shown. */
  source: number;
  payState: number;
  serviceFee: number;
  /** 2 a package, anything else a single service. */
  orderType: number;
  productId: Id;
  productName: string;
  buyNum: number;
  unitName: string;
  customerId: Id;
  customerName: string;
  customerPhone: string;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber: string;
  /** For the workers on this visit. */
  notes: string;
  /** For the workers on every visit of the order. */
  serviceRemark: string;
  /** Set once the client has written a review. */
  reviewFlag: number | boolean;
  commissionPayType: number;
  commissionPayTypeName: string;
  /** 0 or missing while no commission is set. */
  commissionFlag: number;
  auntAssignRecordList: AuntAssignRecord[];
}>;

export type WorkOrderCounts = Sent<{
  totalNum: number;
  unAssignNum: number;
  assignNum: number;
  finishNum: number;
  cancelNum: number;
  unSetComissionNum: number;
}>;

/** A worker who can be sent, with where she is expected already. */
export type AssignAuntItem = Sent<{
  id: Id;
  name: string;
  phone: string;
  assignRecordList: {
    startTime: number;
    endTime: number;
    cleanServiceOrderVO: { customerName: string };
    province: string;
    city: string;
    district: string;
    address: string;
  }[];
}>;

/** The day of one worker. */
export type AuntCleanServiceSchedule = Sent<{
  auntName: string;
  itemList: {
    id: Id;
    startTime: number;
    endTime: number;
    customerName: string;
    productName: string;
    address: string;
  }[];
}>;

/** What a client writes about a visit. */
export type ServiceReview = Sent<{
  content: string;
  /** Addresses, with "," between them. */
  imgUrls: string;
  reviewList: {
    auntName: string;
    addTime: number;
    dutyScore: number;
    specialityScore: number;
    characterScore: number;
    attitudeScore: number;
  }[];
}>;

/** What was done to a record, in the back end's words. */
export type LoggedAction = Sent<{ addTime: number; action: string }>;

/** Money booked for a work order. */
export type WorkOrderReceipt = Sent<{
  id: Id;
  financeType: string;
  payTypeName: string;
  amount: number;
  userName: string;
  addTime: number;
}>;

/* Services */

/** A kind of work, by which workers are looked for. */
export type ServiceProduct = Sent<{ id: Id; name: string }>;

/** What a service can be bought for. */
export type ServicePrice = Sent<{
  id: Id;
  attrContent: string;
  salePrice: number;
  /** The least that can be bought. */
  floorNum: SentText;
  /** Visits of it in a package. */
  num: SentText;
}>;

/** A service or package that the shop sells. */
export type ServiceItem = Sent<{
  id: Id;
  name: string;
  icon: string;
  /** In place of an icon. */
  bgPicUrl: string;
  /** 1 placements, 2 cleaning. */
  showCateId: number;
  itemId: Id;
  sellingPoint: string;
  minSalePrice: number;
  unitName: string;
  /** 1 on sale. */
  state: number;
  priceList: ServicePrice[];
  packagePublishRelVoList: { name: string; unitName: string; priceList: ServicePrice[] }[];
}>;

/** A service of a package. One service may stand in several, each with some of its prices. */
export type ChosenService = Sent<{
  id: Id;
  name: string;
  unitName: string;
  priceList: ServicePrice[];
}>;

/** The same as the form reads it. */
export type ServiceItemDetail = Sent<{
  id: Id;
  /** 1 a single service, 2 a package, 3 a placement. */
  type: number;
  name: string;
  icon: string;
  sellingPoint: string;
  salePrice: number;
  floorNum: SentText;
  unitId: Id;
  voList: ChosenService[];
}>;

/** A service that others may recommend. */
export type DistributedService = Sent<{
  id: Id;
  name: string;
  bgPicUrl: string;
  minSalePrice: number;
  unitName: string;
  couponPrice: number;
}>;
