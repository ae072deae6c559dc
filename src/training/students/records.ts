import type { Label } from '../../shared/labels/api';
import type { Id, Sent } from '../../services/request/sent';

/** A student of the company's courses, whom the staff follow up as a lead. */
export type StudentFollowRecord = Sent<{
  studentId: Id;
  studentName: string;
  studentPhone: string;
  /** By name, as the courses are: "母婴护理,育婴员". */
  source: string;
  courseName: string;
  remark: string;
  belongUserId: Id;
  belongUserName: string;
  /** Of the résumé that was made from this student. */
  auntId: Id;
  followState: number;
  /** The labels as one text. */
  followLabelDesc: string;
  /** What the latest follow-up says, when, and by whom. */
  followContent: string;
  followTime: number;
  optUserName: string;
  nextFollowTime: number;
  /** Amounts in fen. */
  courseOrderList: { courseName: string; orderAmount: number }[];
}> & { labels?: (Label | null)[] | null };

/** In a list, whose rows are told apart by `id`. */
export type StudentRow = StudentFollowRecord & { id?: Id | null };

/** One student's latest visit to a course. */
export type StudentClueRecord = Sent<{
  id: Id;
  state: number;
  addTime: number;
  studentHeadPhoto: string;
  studentName: string;
  studentPhone: string;
  auntId: Id;
  typeName: string;
  courseName: string;
}>;

/** What the staff note on a student. */
export interface FollowEntry {
  followState: number;
  followContent: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  nextFollowTime?: string;
}

export type FollowRecord = Sent<{
  optUserName: string;
  followTime: number;
  followState: number;
  followContent: string;
  nextFollowTime: number;
}>;

/** Amounts in fen. */
export type PurchasedCourse = Sent<{
  id: Id;
  name: string;
  /** 1 recorded, 2 live */
  type: number;
  payTime: number;
  payCash: number;
  profit: number;
}>;

export type FollowCountSummary = Sent<{
  unFollowNum: number;
  followingNum: number;
  paidNum: number;
  cancelledNum: number;
}>;

/** A source or a course that students are entered with. */
export type DictionaryEntry = Sent<{ id: Id; name: string; deletable: number }>;
