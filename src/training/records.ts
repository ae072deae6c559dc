import type { Id, Sent } from '../services/request/sent';

/** A certificate that a course leads to. */
type CourseCertificate = { name: string };

/** The company's own offer of a course, once it has put it on its shelf. Fen. */
interface CourseShelfEntry {
  /** 1 on the shelf */
  state: number;
  /** What the company adds to the price of the platform. */
  adjustPrice: number;
  salePrice: number;
  marketPrice: number;
}

/** A course as the lists and the details give it. Money is fen. */
export type CourseRecord = Sent<{
  id: Id;
  name: string;
  subTitle: string;
  coverUrl: string;
  /** 1 recorded, 2 live, 4 for owners, 5 several courses together */
  type: number;
  /** 1 free, 2 paid */
  saleMode: number;
  salePrice: number;
  marketPrice: number;
  /** What the platform takes of a sale. */
  costPrice: number;
  /** Bounds of the company's own price. */
  minSalePrice: number;
  maxSalePrice: number;
  productDock: CourseShelfEntry;
  /** Owners' courses: 0 not bought by the company. */
  isBuy: number;
  /** Set on courses that two teachers give together. */
  promotion: number;
  studyCount: number;
  lessonCount: number;
  studentCount: number;
  certs: CourseCertificate[];
  /** Plain text; of a live course, markup. */
  introduction: string;
  /** Pictures below the introduction. */
  bargraphs: string[];
  chapters: { id: Id; name: string; lessons: CourseLesson[] }[];
  liveLessons: LiveLesson[];
  /** Live courses: 0 before a lesson, 1 on air, 2 all lessons given. */
  liveState: number;
  beginTime: number;
  /** What a sale of a live course earns, and as a share in words. */
  companyProfit: number;
  companyProfitRate: string;
  pvNum: number;
  dockBuyNum: number;
  totalProfit: number;
}>;

/** A lesson of a recorded course. */
export type CourseLesson = Sent<{
  id: Id;
  name: string;
  /** The free trial of a paid lesson is over. */
  isLock: boolean | number;
  /** 1 free, 2 paid */
  free: number;
  videoUrl: string;
  /** Seconds. */
  timeLength: number;
}>;

export type LiveLesson = Sent<{
  id: Id;
  name: string;
  beginTime: number;
  /** Set once the lesson has been given. */
  endTime: number;
  playbackSliceUrl: string;
}>;

/** A course of the cloud classroom: online lessons and days of practice within a period. */
export type CloudClassroom = CourseRecord &
  Sent<{
    startDate: number;
    /** Without one the course never ends. */
    endDate: number;
    days: number;
    buyNum: number;
    pageViewPeopleNum: number;
    teachHeadPhoto: string;
    teachName: string;
    teachDesc: string;
    schedules: {
      scheduleName: string;
      /** What is learnt that day. */
      introduction: string;
      trainingAid: string;
      /** 1 when that day is today. */
      isToday: number;
    }[];
  }>;

export type CourseComment = Sent<{
  id: Id;
  commenterName: string;
  commenterHeadUrl: string;
  addTime: string;
  score: number;
  content: string;
}>;

/** A group that the catalogue puts courses under. */
export type CourseCategory = Sent<{ id: Id; name: string }>;

/** Somebody who has looked at one of the company's courses. */
export type CourseVisitor = Sent<{
  id: Id;
  studentName: string;
  studentHeadPhoto: string;
  studentPhone: string;
  /** Set once she has bought the course. */
  buyFlag: number;
  /** Per cent. */
  learnProgress: number;
  /** Who of the staff has shared the course with her. */
  teacherName: string;
  firstBrowseTime: number;
}>;

/** What the company has set for all of its courses. */
export type CourseConfig = Sent<{
  /** 1 when whoever refers a student is rewarded. */
  referralRewardFlag: number;
  /** Fen. */
  referralRewardAmount: number;
  /** 1 when the company hears of what students do. */
  studentNotifyFlag: number;
}>;
