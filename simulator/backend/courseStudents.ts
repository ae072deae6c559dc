import { aunts } from './aunts';
import { stored, type Database } from './database';
import { examOrders } from './examOrders';
import { agencies } from './examSamples';
import type { Handlers } from './handlers';
import { workers } from './people';
import { listing } from './rows';
import { pastTime, pick, samplePicture } from './sample';
import type { CourseStudentRel } from '../../src/shared/student/records';

/** Students of the company's own courses. */

export interface CourseStudent extends CourseStudentRel {
  courseId: string;
  courseName: string;
  studentName: string;
  studentPhone: string;
  studentTime: number;
}

const courses = agencies[0]!.courses;
/** The second one learns too little, the third one has no résumé, the fourth one's progress is unknown. */
const progress = [92, 59, 74, undefined, 60, 100, 35];

/** Each has bought one recorded course. */
export const courseBuyers = stored<CourseStudent[]>((db) =>
  Array.from({ length: 34 }, (_, index) => {
    const worker = pick(workers(db), 20 + index);
    const course = pick(courses, index);
    const hasResume = index % 5 !== 2;
    return {
      id: 830001 + index,
      courseId: String(840001 + (index % courses.length)),
      courseName: `${course.name}线上精品课`,
      productId: course.id,
      studentName: worker.identity.name,
      studentPhone: hasResume ? worker.phone : `1362000${5001 + index}`,
      studentHeadPhoto: index % 4 ? worker.auntHeadPhoto : samplePicture(`woman-${70 + index}.jpg`),
      learnProgress: pick(progress, index),
      studentTime: pastTime(index, '20:10'),
    };
  }),
);

/** With the résumé, and the newest order for the certificate of the course. */
const withOrders = (db: Database): CourseStudent[] =>
  courseBuyers(db).map((student) => ({
    ...student,
    aunt: aunts(db).find(({ phone }) => phone === student.studentPhone),
    orderVO: examOrders(db).findLast(
      ({ productIds, applyForAunts }) =>
        productIds === student.productId &&
        applyForAunts.some(({ phone }) => phone === student.studentPhone),
    ),
  }));

/** Whose certificate nobody has applied for yet. */
export const countUnreported = (db: Database): number =>
  withOrders(db).filter(({ orderVO }) => !orderVO).length;

export const courseStudents: Handlers = {
  '/b/coursestudentrel/queryPageList': listing(withOrders, {
    courseId: 'courseId',
    phone: (text, { studentPhone }) => studentPhone.includes(text),
  }),
};
