import type { Id, Sent } from '../../services/request/sent';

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
