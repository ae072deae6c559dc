import type { Id, Sent } from '../../services/request/sent';

/** A student of one of the company's courses. */
export type CourseStudentRel = Sent<{
  id: Id;
  studentName: string;
  studentPhone: string;
  studentHeadPhoto: string;
  courseName: string;
  /** Of the certificate that the course leads to. */
  productId: Id;
  /** Per cent. */
  learnProgress: number;
  studentTime: number;
  orderVO: { id: Id; certOrderSate: number };
  /** Her résumé. */
  aunt: {
    id: Id;
    phone: string;
    auntHeadPhoto: string;
    identity: { name: string; idcard: string };
  };
}>;

/** All students of the company, whatever course a screen shows. */
export type StudentCountSummary = Sent<{
  browseNum: number;
  totalStudentNum: number;
  buyNum: number;
  notBuyNum: number;
  /** Those whose certificate is still to be applied for. */
  notReportNum: number;
}>;
