import type { Digit, Id, Sent } from '../../services/request/sent';

/** A service that customers ask for. */
export type ServiceProduct = Sent<{ id: Id; name: string; itemId: Id }>;

/** What a customer asks of a worker. Only what the form or the customer added is there. */
export interface ClueRequirement {
  education: string;
  ageFloor: number;
  ageCeil: number;
  /** How long the service lasts. */
  workLen: string;
  /** Years of experience. */
  workingLifeFloor: Digit;
  workingLifeCeil: Digit;
  /** Working hours, by their text. */
  homeRequire: string;
  /** "不限籍贯", a half of the country, or places joined with ",". */
  birthPlace: string;
  /** "1" male, "2" female, "3" either. */
  sex: string;
  /** Whole yuan a month; the ceiling may be "左右", and both are 0 when open. */
  salaryFloor: Digit;
  salaryCeil: Digit;
}

/** The customer's home and family. Days are "YYYY-MM-DD". */
export interface ClueFamily {
  familyPopulation: string;
  idcard: string;
  /** As on the identity card. */
  customerName: string;
  birthday: string;
  idcardFace: string;
  nativePlace: string;
  /** Square metres. */
  houseArea: string;
  /** Expected day of delivery. */
  predicted: string;
  babyBirthday: string;
  emergencyPhone: string;
  weixin: string;
}

/** A parameter that only some services have. */
export interface ExtendParam {
  paramKey: string;
  paramName: string;
  /** 1 a line of text. */
  paramType: number;
  paramValue: string;
}

/** A lead: what one customer asks for, and what has become of it. Times are epoch milliseconds. */
export type ClueInfo = Sent<{
  id: Id;
  customerName: string;
  customerPhone: string;
  /** The customer as a party of bookkeeping and contracts. */
  customerId: Id;
  source: string;
  /** "dovrik" when the partner platform delivered the lead. */
  platform: string;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber: string;
  longitude: number;
  latitude: number;
  remark: string;
  productList: ServiceProduct[];
  /** The kinds of service that these belong to. */
  itemList: { name: string }[];
  /** The services in one text. */
  productName: string;
  /** Who owns the lead for sales. */
  dealUserId: Id;
  dealUserName: string;
  /** Who owns it for after-sales. */
  followUserId: Id;
  followUserName: string;
  labList: string[];
  /** The same labels in the colours of the shop's library. */
  shopLibraryList: { content: string; color: string }[];
  /** 1 new, 3 followed up, 4 interviewed, 5 signed, 9 lapsed. */
  state: number;
  requireParam: ClueRequirement;
  customerParam: ClueFamily;
  extendParamList: ExtendParam[];
  lastFollow: {
    content: string;
    picUrlList: string[];
    nextFollowTime: number;
    addTime: number;
    addUserName: string;
  };
  /** The newest contract. */
  contractVo: { productName: string; effectTime: number; expireTime: number };
  contractLabel: string;
  /** 1 while the recruitment column shows the lead. */
  recruitFlag: number;
  recruitTime: number;
  /** Workers who applied there. */
  grabAuntCount: number;
  addTime: number;
  /** Last change. */
  optTime: number;
  /** Last contact. */
  followTime: number;
}>;

/** A note on a lead. */
export type ClueFollow = Sent<{
  id: Id;
  content: string;
  /** Addresses joined with ",". */
  picUrls: string;
  /** The lead's state after it. */
  clueState: number;
  nextFollowTime: number;
  addUserName: string;
  addTime: number;
}>;

/** A meeting of a worker with the customer. */
export type ClueInterview = Sent<{
  auntId: Id;
  auntName: string;
  auntPhone: string;
  auntPhoto: string;
  /** 1 male, 2 female. */
  identity: { sex: number };
  interviewTime: number;
}>;

/** A worker who answered the lead's shared demand. */
export type ClueInterviewShare = Sent<{
  id: Id;
  clueNo: string;
  auntName: string;
  auntPhone: string;
  auntPhoto: string;
  addTime: number;
}>;
