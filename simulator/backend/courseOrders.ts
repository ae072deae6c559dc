/*
 * Makes up 47 course orders and answers the earnings pages from them. Each order joins a course
 * with a price, a buyer, a teacher from the staff and, where the phone matches, a résumé. The list
 * and its statistics go through the same filters, so their figures agree, while the profit per day
 * and month is summed over the orders unfiltered.
 */
import type { CourseOrder } from '../../src/training/earnings/api';
import { aunts } from './aunts';
import { employees } from './company';
import { courseRows } from './courseSamples';
import { courseBuyers } from './courseStudents';
import { stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { matching, pageOf, type Filters } from './rows';
import { dayAt, HOUR, monthsAgo, pastTime, pick } from './sample';

/** What students have paid for courses, or nearly. */
interface Order extends CourseOrder {
  id: number;
  courseType: number;
  courseCateId?: number;
  teacherId?: string;
  isReferred: boolean;
  payState: number;
  addTime: number;
  payTime?: number;
  orderAmount: number;
  companyProfit: number;
}

/** Every fifth was paid for by nobody; one has no résumé behind it. */
const orders = stored<Order[]>((db) => {
  // Live and recorded courses only, and none that is free, so orderAmount is above zero.
  const sold = courseRows(db).filter(({ type, salePrice }) => type < 3 && salePrice > 0);
  const staff = employees(db);
  return Array.from({ length: 47 }, (_, index) => {
    const course = pick(sold, index * 3);
    const buyer = pick(courseBuyers(db), index);
    const teacher = pick(staff, index % 4);
    const resume = aunts(db).find(({ phone }) => phone === buyer.studentPhone);
    const addTime = index < 3 ? pastTime(0, '08:10') : dayAt(-index, '19:40');
    // Indexes 4, 9, 14 and so on stay unpaid. They keep their orderAmount but have no payTime and
    // a companyProfit of 0. A paid order at 19900 brings 40%, which is 7960.
    const isPaid = index % 5 !== 4;
    return {
      id: 848001 + index,
      courseName: course.name,
      courseType: course.type,
      courseCateId: course.cateId,
      teacherId: teacher.id,
      teacherName: teacher.name,
      studentPhone: buyer.studentPhone,
      auntId: resume?.id,
      auntName: resume?.identity?.name,
      isReferred: index % 6 === 1,
      payState: isPaid ? 1 : 0,
      addTime,
      payTime: isPaid ? Math.min(addTime + HOUR / 6, Date.now()) : undefined,
      orderAmount: course.salePrice,
      companyProfit: isPaid ? Math.round(course.salePrice * 0.4) : 0,
    };
  });
});

const filters: Filters<Order> = {
  payState: 'payState',
  teacherId: 'teacherId',
  courseCateId: 'courseCateId',
  courseType: 'courseType',
  minAddTime: 'addTime',
  maxAddTime: 'addTime',
};

const sum = (rows: Order[], field: 'orderAmount' | 'companyProfit') =>
  rows.reduce((total, row) => total + row[field], 0);

/**
 * Referred and other orders split the matching rows in two, so both counts add up to
 * totalOrderNum. Unpaid orders are counted too unless payState filters them out.
 */
function statistics(call: ApiCall) {
  const rows = matching(orders(call.db), filters, call);
  const referred = rows.filter(({ isReferred }) => isReferred);
  const shared = rows.filter(({ isReferred }) => !isReferred);
  return {
    totalOrderNum: rows.length,
    teacherOrderNum: shared.length,
    teacherOrderAmount: sum(shared, 'orderAmount'),
    referralOrderNum: referred.length,
    referralOrderAmount: sum(referred, 'orderAmount'),
  };
}

/**
 * The start belongs to the span and the end does not, so an order at midnight falls into the new
 * day alone. Orders count by addTime, not payTime, and unpaid ones add 0.
 */
const earnedBetween = (db: Database, from: number, to = Infinity) =>
  sum(
    orders(db).filter(({ addTime }) => addTime >= from && addTime < to),
    'companyProfit',
  );

export const courseOrders: Handlers = {
  '/b/courseorder/queryStatisticsCount': ({ db }) => {
    const today = dayAt(0, '00:00');
    return {
      yesterdayNum: earnedBetween(db, dayAt(-1, '00:00'), today),
      todayNum: earnedBetween(db, today),
      thisMonthNum: earnedBetween(db, monthsAgo(0)),
      lastMonthNum: earnedBetween(db, monthsAgo(1), monthsAgo(0)),
      totalNum: earnedBetween(db, 0),
    };
  },
  '/b/courseorder/queryPageList': (call) =>
    pageOf(matching(orders(call.db), filters, call), call.body),
  '/b/courseorder/queryOrderStatistics': statistics,
};
