import type { Id, Sent } from '../services/request/sent';

/** The phone's position, as the order lists are asked with it. */
export interface HeDanPosition {
  selfLongitude: number;
  selfLatitude: number;
}

/** Where an order is shown: 0 the hall, 1 an alliance. */
export interface OrderChannel {
  channelType: 0 | 1;
  unionId: Id | null;
}

/** Another company's worker, recommended for an order. */
export type RecommendedResume = Sent<{
  resumeUserId: Id;
  name: string;
  age: number;
  province: string;
  workingLife: number;
  auntHeadPhoto: string;
  composite: string[];
  recommendUserId: Id;
  recommendUserName: string;
  recommendUserPhone: string;
  recommendTimeDesc: string;
  /** Empty until the publisher has answered. */
  feedbackComment: string;
}>;

/** What the publishing company tells of an order. The salary is a text and no amount. */
interface OrderEntries {
  orderType: number;
  orderTypeComment: string;
  jobRequirements: string;
  province: string;
  city: string;
  district: string;
  /** The place's name; the street stands in `houseNum`. */
  address: string;
  houseNum: string;
  longitude: number | string;
  latitude: number | string;
  /** "YYYY-MM-DD" */
  workDate: string;
  salaryDesc: Id;
  salaryComment: string;
}

/** An order while it is written. What the map told of the place travels along. */
export type MergedOrderForm = Sent<OrderEntries> & {
  id?: Id;
  channelList?: Sent<OrderChannel>[] | null;
  [field: string]: unknown;
};

/** A customer's wish for a worker that one company publishes to others. */
export type MergedOrder = Sent<
  OrderEntries & {
    id: Id;
    /** 1 open, 0 closed */
    orderState: number;
    channelList: OrderChannel[];
    addTime: number;
    publishTimeDesc: string;
    /** Metres from the position that was asked with. */
    distance: number;
    resumeCount: number;
    publishUserId: Id;
    publishUserName: string;
    publishUserPhone: string;
    publishUserHeadImgUrl: string;
    shopName: string;
    companyName: string;
    useSystemDate: number;
    /** The user follows it. */
    focus: boolean;
  }
> & { resumeList?: RecommendedResume[] | null };

/** The user's own side of the square. */
export type MyHeDanSummary = Sent<{
  publishOrderCount: number;
  focusOrderCount: number;
  headImgUrl: string;
  companyName: string;
  userName: string;
  useSystemDate: number;
  notify: boolean | number;
}>;

/** Who publishes orders. */
export type PublisherInfo = Sent<{
  shopName: string;
  nickname: string;
  name: string;
  headImgUrl: string;
  phone: string;
  useSystemDate: number;
}>;

/** Who recommended whom to whom, for the band over the hall. */
export type ResumeRecommendRecord = Sent<{
  sourceUserName: string;
  targetUserName: string;
  resumeUserName: string;
}>;

/** A worker of the user's own who may be recommended for an order. */
export type OfferedResume = Sent<{
  id: Id;
  name: string;
  auntHeadPhoto: string;
  age: number;
  workingLife: number;
  nativePlaceProvince: string;
  description: string;
}>;

export type ChosenResume = OfferedResume & { resumeUserId: Id; resumeUserName?: string | null };

/** An alliance in the list of the user's own. */
export type UnionEntry = Sent<{
  id: Id;
  unionId: Id;
  unionName: string;
  headImgUrl: string;
  /** 0 or missing: the user founded it. */
  memberType: number;
  todayAmount: number;
}>;

/** A small circle of companies that share orders. */
export type UnionRecord = Sent<{
  id: Id;
  unionName: string;
  headImgUrl: string;
  convention: string;
  /** The founder. */
  addUserName: string;
  companyName: string;
}>;

export type UnionMemberRecord = Sent<{
  id: Id;
  unionId: Id;
  memberUserId: Id;
  /** 0: the founder. */
  memberType: number;
  name: string;
  companyName: string;
  headImgUrl: string;
  addUserId: Id;
}>;

export type UnionCounts = Sent<{ todayAmount: number; allAmount: number }>;
