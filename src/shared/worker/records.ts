import type { Id, Sent } from '../../services/request/sent';

/** The worker as the back end sends her. Any field may be absent; readers treat absent as empty. */

/** The flags that the back end keeps as numbers. */
export type Flag = 0 | 1;

/** A day: the picked "YYYY-MM-DD", or epoch milliseconds. */
export type Day = string | number;

export type AuntIdentity = Sent<{
  name?: string;
  /** 1 male, 2 female. */
  sex?: number;
  age?: number;
  idcard?: string;
  birthday?: Day;
  nation?: string;
  chineseZodiac?: string;
  constellation?: string;
  nativePlaceProvince?: string;
  nativePlaceCity?: string;
  birthPlace?: string;
  /** Household registration. */
  permanentAddress?: string;
  /** Picture of the identity card. */
  imgUrl?: string;
  passportType?: string;
  passportNationality?: string;
  passportNo?: string;
  passportSignUnit?: string;
  passportSignBeginDate?: Day;
  passportExpireDate?: Day;
  passportImgUrl?: string;
}>;

export type AuntPersonalData = Sent<{
  education?: string;
  married?: string;
  religion?: string;
  /** Centimetres. */
  height?: string;
  /** Kilograms. */
  weight?: string;
  bloodType?: string;
  emergencyPhone?: string;
  visa?: string;
  /** One word, kept by the back end. */
  nativePlace?: string;
}>;

/** Where the worker lives now. */
export type AuntAddress = Sent<{
  province?: string;
  city?: string;
  district?: string;
  address?: string;
  /** Longitude, then latitude. */
  location?: [number, number];
  houseNumber?: string;
}>;

export type AuntSkills = Sent<{
  /** Years of experience. 0 is a value. */
  workingLife?: number | null;
  composite?: string[];
  language?: string[];
  auntCert?: string[];
  /** Id of one of the company's worker levels, "" for none. */
  salaryLevel?: string;
  salaryLevelValue?: string;
  salaryLevelShowFlag?: number;
  /** Yuan. */
  minExpectSalary?: string;
  /** Null when the worker asks "about" the lower bound. */
  maxExpectSalary?: string | null;
  /** 1 "about" the lower bound, 0 a range. */
  expectSalaryType?: number;
  expectSalaryShowFlag?: number;
  /** Postpartum-care jobs done. */
  sittingMonthNum?: string;
  cuisine?: string[];
  cookAble?: string;
  mandarinAble?: string;
}>;

export type AuntPhotoVideo = Sent<{
  photos?: string[];
  videos?: string[];
  certPhotos?: string[];
  /** For the company only: never shown in a shared résumé. */
  innerPhotos?: string[];
}>;

/** Working or training experience. An entry keeps fields that no screen knows. */
export type WorkExperience = Sent<{
  /** Epoch milliseconds of the month's first day, as is `endTime`. */
  startTime?: number;
  endTime?: number;
  /** The end as a text. When not empty it is shown in place of `endTime`. */
  selfDefineTime?: string;
  experienceDiscription?: string;
  serviceName?: string;
  [field: string]: unknown;
}>;

export type FamilyMember = Sent<{
  relation?: string;
  name?: string;
  phone?: string;
  age?: string;
  company?: string;
  job?: string;
}>;

/** A worker's résumé. What comes from a chooser is the chosen row's text, never its code. */
export type AuntRecord = Sent<{
  id?: Id;
  phone?: string;
  jobStatus?: string;
  /** Living arrangement. */
  workTime?: string;
  jobIntensionsList?: string[];
  auntHeadPhoto?: string;
  completionDegree?: number | string;
  /** 1 among the user's favourites. */
  followFlag?: number;
  /** 1 when an evaluation warns of the worker. */
  warningCommentFlag?: number;
  shopName?: string;
  addUserName?: string;
  addTime?: number;
  updateTime?: number;
  /** Metres from the position that a list query carried. */
  distance?: number;
  recommendFlag?: number | boolean;
  goodsNo?: string;
  /** Only in the comparison of a worker's own update. */
  age?: number | null;
  identity?: AuntIdentity;
  detail?: AuntPersonalData;
  address?: AuntAddress;
  skills?: AuntSkills;
  description?: { description?: string };
  photoVideo?: AuntPhotoVideo;
  evalSummary?: { evalAvgScore?: number };
  /** `syncState` 0: the worker's own update waits for review. */
  lqResume?: { syncState?: number } | null;
  workingExperiencesList?: WorkExperience[];
  trainExperiencesList?: WorkExperience[];
  familyMemberList?: FamilyMember[];
}>;

/** A customer's evaluation of a worker, or a note of the company's staff about her. */
export type AuntComment = Sent<{
  id: Id;
  auntId?: Id;
  /** 1 customer, 3 teacher. */
  commenterType?: number;
  commenterName?: string;
  headPhoto?: string;
  /** The template, which decides the scores: 0 simple, 1 maternity nurse, 2 child-care nanny. */
  commentType?: number;
  /** 1 when given within the contract `bizNo`. */
  bizType?: number;
  bizNo?: string;
  addTime?: number;
  content?: string;
  /** Addresses joined with ",". */
  imgUrls?: string;
  /** Texts joined with ",". */
  warning?: string;
  /** 1 the résumé shows it. */
  displayFlag?: number;
  skillScore?: number;
  responsibilityScore?: number;
  workAttitudeScore?: number;
  moralStandingScore?: number;
  babyCareScore?: number;
  maternalCareScore?: number;
  dailyScore?: number;
  consultantScore?: number;
}>;

/** Orders of a worker list; a worker row shows the line that belongs to its order. */
export enum AuntCellSortTypeEnum {
  update = 0,
  create = 1,
  distance = 2,
}

/** A worker as the chooser hands her back. */
export interface ChosenAunt {
  auntId: Id;
  name: string;
  phone: string;
  idcard?: string | null;
  headPhoto: string;
  goodsNo: string;
  insuredName: string;
  insuredMobile: string;
  insuredNo: string;
  auntHeadPhoto: string;
  /** Only when several workers could be chosen. */
  identity?: AuntIdentity | null;
}

/** One worker of the chooser. Rows that an opener hands in may lack most of it. */
export interface ChooseAuntItem extends Pick<
  AuntRecord,
  'jobIntensionsList' | 'recommendFlag' | 'skills' | 'identity' | 'description' | 'detail'
> {
  auntId: Id;
  insuredName: string;
  insuredMobile: string;
  insuredNo: string;
  auntHeadPhoto: string;
  goodsNo?: string;
  checked?: boolean;
  age?: number | string;
  jobStatus?: string;
}
