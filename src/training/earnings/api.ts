import type { Page, PageQuery } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CourseCategory } from '../records';

/** What the company has earned with its courses. Fen. */
export type EarningsSummary = Sent<{
  yesterdayNum: number;
  todayNum: number;
  thisMonthNum: number;
  lastMonthNum: number;
  totalNum: number;
}>;

/** Orders of the present filter: through staff, and through people who refer others. Amounts are fen. */
export type OrderStatistics = Sent<{
  totalOrderNum: number;
  teacherOrderNum: number;
  teacherOrderAmount: number;
  referralOrderNum: number;
  referralOrderAmount: number;
}>;

/** What a student has paid for a course, or nearly. Amounts are fen. */
export type CourseOrder = Sent<{
  id: Id;
  courseName: string;
  /** 1 recorded, 2 live */
  courseType: number;
  /** Who of the staff shared the course. */
  teacherName: string;
  studentPhone: string;
  /** The student's résumé. */
  auntId: Id;
  auntName: string;
  payTime: number;
  addTime: number;
  orderAmount: number;
  /** 0 when the student cancelled the payment. */
  payState: number;
  companyProfit: number;
}>;

export interface OrderFilter {
  /** 1 paid, 0 cancelled */
  payState: 0 | 1;
  teacherId?: string;
  courseCateId?: Id;
  /** 1 recorded courses of a category, 2 live ones */
  courseType?: 1 | 2;
  minAddTime?: number;
  maxAddTime?: number;
}

export type OrderQuery = OrderFilter & PageQuery;

export const queryEarnings = () =>
  ask<EarningsSummary | null>('/b/courseorder/queryStatisticsCount', {});

export const queryOrders = (query: OrderQuery) =>
  ask<Page<CourseOrder>>('/b/courseorder/queryPageList', query);

export const queryOrderStatistics = (query: OrderFilter & { pageNum: number }) =>
  ask<OrderStatistics | null>('/b/courseorder/queryOrderStatistics', query);

const active = { state: 1, pageNum: 0, pageSize: 500 };

export const queryActiveCategories = async () =>
  (await ask<Page<CourseCategory>>('/b/coursecate/queryList', active))?.dataList ?? [];
