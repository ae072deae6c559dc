import type { Id, Sent } from '../../services/request/sent';

/** Who issues certificates. */
export type CertAgency = Sent<{ id: Id; name: string }>;

/** A course of an agency: what is ordered, and what its questions belong to. */
export type CertProduct = Sent<{ id: Id; name: string }>;

/** What can be ordered. */
export interface ExamCatalogue {
  organization: CertAgency[];
  /** Courses by the id of their agency. */
  calssCacheMap: ReadonlyMap<number, CertProduct[]>;
}

/** A worker as an order names her. */
export interface ApplyForAuntInfoForm {
  auntId: Id;
  /** Her portrait, until another picture is uploaded for the certificate. */
  paperworkImgUrl: string;
  idCard: string;
  name: string;
  phone: string;
}

export type ExamStudent = Sent<{
  id: Id;
  auntId: Id;
  name: string;
  phone: string;
  idCard: string;
  /** 1: costs nothing in this order. */
  free: number;
  /** 1: trained offline. This, the photos of it and `examMode` are the same for the whole order. */
  offlineTrainingFlag: number;
  trainingImgUrl: string[];
  /** 0 offline, 1 online */
  examMode: number;
  paperworkImgUrl: string;
  examSiteImgUrlList: string[];
  /** Of the online exam. */
  maxScore: number;
}>;

/** Where certificates are sent to. */
export type OrderAddress = Sent<{
  province: string;
  city: string;
  address: string;
  phone: string;
  name: string;
}>;

export type ExamOrderRecord = Sent<{
  id: Id;
  certOrderSate: number;
  certAgencyName: string;
  title: string;
  addTime: number;
  /** Fen. */
  payCash: number;
  logisticsOrder: {
    logisticsCompanyLogo: string;
    logisticsCompanyName: string;
    logisticsNo: string;
  };
}> & { applyForAunts?: ExamStudent[] | null; orderAddress?: OrderAddress | null };

export type ExamineAnswer = Sent<{ answerNo: string; content: string }>;

export type ExamineQuestion = Sent<{ title: string }> & {
  answerList?: ExamineAnswer[] | null;
  /** Numbers of the right answers, in one text or in a list. */
  rightChoices?: string | (string | number)[] | number | null;
};
