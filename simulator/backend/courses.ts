/*
 * Answers the requests about the course catalogue: lists and details, the company's own prices and
 * shelf state, comments, purchases and cloud classrooms. Lookups hand the stored row to the
 * handlers, which write to it directly, so a change shows in later lists. Figures about students
 * and sales are worked out anew per request and put on copies. An id that is not found ends in the
 * same message throughout.
 */
import { dayjs } from '../../src/services/values/dates';
import {
  categories,
  classroomRows,
  commentRows,
  courseRows,
  type Classroom,
  type Course,
} from './courseSamples';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { addOrder } from './order';
import { findRow, listing, newestFirst, pageOf, reading } from './rows';
import { courseBuyers } from './courseStudents';
import { studentsOf } from './students';

/** The catalogue of courses: what is in it, what the company offers and buys, and what others say. */

const NO_COURSE = '该课程不存在或已下架';

/**
 * Finds catalogue courses only. Classroom ids are not in courseRows, so whatever must accept both
 * goes through priced.
 */
const courseWith = (db: Database, id: unknown): Course => findRow(courseRows(db), id, NO_COURSE);

/** Courses of the cloud classroom are priced like all others. */
const priced = (db: Database, id: unknown): Course | Classroom =>
  findRow<Course | Classroom>([...courseRows(db), ...classroomRows(db)], id, NO_COURSE);

/**
 * The average to one decimal: 5, 4, 3, 5, 4, 3, 5 sum to 29, and 29 / 7 gives 4.1. A course
 * without comments scores 0 instead of dividing by zero.
 */
const scoreOf = (db: Database, courseId: unknown) => {
  const scores = commentRows(db)
    .filter((row) => String(row.courseId) === String(courseId))
    .map(({ score }) => Number(score));
  const sum = scores.reduce((total, score) => total + score, 0);
  return scores.length ? Math.round((sum / scores.length) * 10) / 10 : 0;
};

const configuration = stored(() => ({
  referralRewardFlag: 1,
  referralRewardAmount: 2000,
  studentNotifyFlag: 1,
}));

/**
 * Without an endDate a classroom stays under way once begun and is not counted as over. At any
 * moment just one of these three tests holds for a row.
 */
const isUnderWay = ({ startDate, endDate }: Classroom) =>
  startDate <= Date.now() && (!endDate || endDate >= Date.now());
const isAhead = ({ startDate }: Classroom) => startDate > Date.now();
const isOver = ({ endDate }: Classroom) => !!endDate && endDate < Date.now();

/** What the course has brought the company so far. */
function figuresOf(db: Database, course: Course) {
  // The result is a copy, so the counts do not stick to the stored course and go stale.
  const students = studentsOf(db, course.id);
  // A student's purchases may include other courses, so they are narrowed to this one before
  // counting and adding up.
  const sales = students.flatMap(({ purchases }) => purchases.filter(({ id }) => id === course.id));
  return {
    ...course,
    studentCount: students.length,
    pvNum: students.reduce((sum, { visits }) => sum + visits, 0),
    dockBuyNum: sales.length,
    totalProfit: sales.reduce((sum, { profit }) => sum + Number(profit), 0),
  };
}

const classrooms = (db: Database) =>
  classroomRows(db).map((course) => {
    const students = studentsOf(db, course.id);
    // Buyers are the students with a purchase of this very course, while pageViewPeopleNum counts
    // the students without that condition.
    const buyers = students.filter(({ purchases }) => purchases.some(({ id }) => id === course.id));
    return { ...course, buyNum: buyers.length, pageViewPeopleNum: students.length };
  });

export const courses: Handlers = {
  '/b/coursecate/queryList': ({ body }) => ({
    dataList: categories.filter(({ cateType }) => cateType === Number(body.cateType ?? 1)),
  }),
  '/b/courseinfo/queryPageList': listing(courseRows, { cateId: 'cateId', type: 'type' }),
  '/b/courseinfo/queryDetail': ({ db, body }) => figuresOf(db, courseWith(db, body.id)),
  '/b/coursestudentrel/queryStudentList': ({ db, body }) =>
    pageOf(
      studentsOf(db, body.courseId).map((student) => ({
        id: student.id,
        studentName: student.studentName,
        studentPhone: student.studentPhone,
        studentHeadPhoto: student.studentHeadPhoto,
        buyFlag: student.purchases.length ? 1 : 0,
        learnProgress: courseBuyers(db).find(({ id }) => id === student.id)?.learnProgress,
        teacherName: student.belongUserName,
        firstBrowseTime: student.addTime,
      })),
      body,
    ),
  '/b/courseinfo/queryDetail4Business': ({ db, body }) => {
    const course = courseWith(db, body.id);
    // Opening the detail for business is what puts the course on the browse page, which selects by
    // this field.
    course.browseTime = Date.now();
    return course;
  },
  '/b/courseinfo/queryDetail4Package': ({ db, body }) => {
    const { type } = courseWith(db, body.id);
    // A package shows the first three catalogue rows as its contents. Any other type gets an empty
    // page, not an error.
    return pageOf(type === 5 ? courseRows(db).slice(0, 3) : [], body);
  },
  '/b/courseinfo/queryRecommendCourses': ({ db, body }) => {
    const shown = courseWith(db, body.courseId);
    // Same type, without the course itself, and at most four. The single package has no others of
    // its type and gets an empty list.
    const others = courseRows(db).filter(({ id, type }) => type === shown.type && id !== shown.id);
    return { dataList: others.slice(0, 4) };
  },
  '/b/courseinfo/queryPurchasedPage': ({ db, body }) =>
    pageOf(
      courseRows(db).filter(({ buyTime }) => buyTime),
      body,
    ),
  '/b/courseinfo/queryBrowsePage': ({ db, body }) =>
    pageOf(
      courseRows(db).filter(({ browseTime }) => browseTime),
      body,
    ),
  '/b/courseinfo/updateDockState': ({ db, body }) => {
    const course = priced(db, body.courseId);
    const { salePrice } = course;
    // The order of the fields matters: defaults for a course not offered before, then what is
    // already set, then the new state. Putting a course on or off the shelf thus keeps its prices.
    course.productDock = {
      adjustPrice: 0,
      salePrice,
      marketPrice: 0,
      ...course.productDock,
      state: Number(body.dockState),
    };
    return null;
  },
  '/b/courseinfo/updatePrice': ({ db, body }) => {
    const course = priced(db, body.courseId);
    const base = course.salePrice ?? 0;
    // The body carries the final price, while the entry keeps the difference: with a base of 19900
    // and 21900 asked, adjustPrice is 2000. A lower price gives a negative one. An existing state
    // is kept, and a new entry starts at 0, so pricing alone does not offer the course.
    course.productDock = {
      state: 0,
      ...course.productDock,
      salePrice: base,
      adjustPrice: Number(body.salePrice) - base,
      marketPrice: Number(body.marketPrice),
    };
    return null;
  },

  '/b/courseinfo/calcCommentScore': ({ db, body }) => scoreOf(db, body.id),
  '/b/coursecomment/queryCount': ({ db, body }) =>
    commentRows(db).filter(({ courseId }) => String(courseId) === String(body.courseId)).length,
  '/b/coursecomment/queryPageList': listing(commentRows, { courseId: 'courseId' }),
  '/b/coursecomment/add': ({ db, body, user }) => {
    // Added at the front, where the newest belongs. The fields after the body replace any it
    // brings, so the author and time come from the user and the clock, and courseId is the
    // course's own number.
    commentRows(db).unshift({
      ...body,
      id: newNumber(db),
      courseId: courseWith(db, body.courseId).id,
      commenterName: user.name,
      commenterHeadUrl: user.headImgUrl,
      addTime: dayjs().format('YYYY-MM-DD HH:mm'),
    });
    return null;
  },

  '/b/courseconfig/query': ({ db }) => configuration(db),
  '/b/courseconfig/save': ({ db, body }) => {
    // Merges the given settings into the stored ones, so those left out of the body keep their
    // values.
    Object.assign(configuration(db), body);
    return null;
  },

  '/b/order/createCourseOrder': ({ db, body }) => {
    const course = courseWith(db, body.productId);
    // Checked before an order is made, so a bought course leaves no further order behind.
    if (course.isBuy) throw new ApiFailure('您已购买过该课程');
    return addOrder(db, {
      title: course.name,
      productIds: course.id,
      payCash: course.salePrice,
      // The course becomes bought in this callback, not when the order is created, so an order
      // left unpaid does not block another attempt.
      onPaid: () => void Object.assign(course, { isBuy: 1, buyTime: Date.now() }),
    });
  },

  '/b/cloud/classroom/countStatistics': ({ db }) => ({
    beginningNum: classroomRows(db).filter(isUnderWay).length,
    unBeginNum: classroomRows(db).filter(isAhead).length,
  }),
  '/b/cloud/classroom/queryPageList': listing(
    classrooms,
    { beginState: (state, row) => (Number(state) ? isUnderWay(row) : isAhead(row)) },
    { sortInfos: newestFirst },
  ),
  '/b/cloud/classroom/pastCourses': ({ db, body }) => pageOf(classrooms(db).filter(isOver), body),
  '/b/cloud/classroom/query': reading(classrooms, NO_COURSE),
};
