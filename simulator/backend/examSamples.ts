/*
 * Holds the agencies with their courses, the fields and hooks that mark an order as one for an
 * exam, and a generator of sample orders. `examSamples` runs through a fixed number of indexes and
 * derives state, course, students and dates from each index, so the mix of cases is the same for
 * the same workers. The first seven orders follow the table `rows` one by one, and the later ones
 * repeat four of its lines.
 */
import type { ExamOrderRecord, ExamStudent } from '../../src/compliance/certificates/records';
import type { Database } from './database';
import type { Order } from './order';
import { workers, type Worker } from './people';
import { DAY, pastTime, pick, pickSome, samplePicture } from './sample';

/** What agencies examine, and the exam orders that the company has placed so far. */

export interface ExamOrder extends Order {
  /**
   * 0 until paid, 1 once `onPaid` has run, 5 once `onCancel` has run. The samples treat 1 to 4 as
   * paid.
   */
  certOrderSate: number;
  applyForAunts: ExamStudent[];
  logisticsOrder?: ExamOrderRecord['logisticsOrder'];
}

/**
 * Course ids are built from the agency's id: the second course of agency 2 is 2 × 100 + 1 + 1 =
 * 202. They stay unique as long as no agency has 100 courses or more.
 */
export const agencies = [
  { id: 1, name: '华东技能中心', courses: ['母婴护理', '育婴员', '养老护理员', '家政服务员'] },
  { id: 2, name: '江南人才测评', courses: ['整理收纳师', '家庭营养师'] },
  { id: 3, name: '和风家政学院', courses: ['催乳师', '小儿推拿保健师', '产后康复师'] },
  // Has just joined.
  { id: 4, name: '临平考评站', courses: [] },
].map((agency) => ({
  ...agency,
  courses: agency.courses.map((name, index) => ({ id: agency.id * 100 + index + 1, name })),
}));

/**
 * Returns the course together with its agency, or undefined. Ids are compared as text, so 202 and
 * '202' find the same course.
 */
export const courseOf = (productId: unknown) =>
  agencies
    .flatMap((agency) => agency.courses.map((course) => ({ agency, course })))
    .find(({ course }) => String(course.id) === String(productId));

/** What makes an order one for an exam. */
export const asExamOrder = {
  cateId: 17,
  orderType: 0,
  // The hooks write to the order they are handed, not to this shared object; `void` keeps the
  // assigned number from being returned.
  onPaid: (order: Order) => void (order.certOrderSate = 1),
  onCancel: (order: Order) => void (order.certOrderSate = 5),
};

/** Fen for one student. */
export const EXAM_FEE = 28000;

/**
 * The student's id is separate from auntId, since one worker can sit in several orders.
 */
export const studentOf = (id: number, worker: Worker): ExamStudent => ({
  id,
  auntId: worker.id,
  name: worker.identity.name,
  phone: worker.phone,
  idCard: worker.identity.idcard,
  free: 0,
  offlineTrainingFlag: 0,
  trainingImgUrl: [],
  examMode: 1,
  paperworkImgUrl: worker.auntHeadPhoto,
  examSiteImgUrlList: [],
});

const address = {
  province: '浙江省',
  city: '杭州市',
  address: '西湖区文三路 398 号 5 楼',
  phone: '13800000001',
  name: '王店长',
};

// state, online, students, trained
const rows: [number, boolean, number, boolean][] = [
  [0, false, 2, true],
  [0, true, 1, false],
  [1, true, 3, true],
  [2, false, 2, true],
  [3, true, 1, true],
  [5, false, 1, false],
  [1, false, 5, true],
];

const COUNT = 46;

export const examSamples = (db: Database): ExamOrder[] =>
  Array.from({ length: COUNT }, (_, index) => {
    const [certOrderSate, isOnline, count, isTrained] = rows[index] ?? rows[2 + (index % 4)]!;
    // Only the first three agencies are used, and each has at least two courses. Index 4 gives
    // agency 2 and its first course, 201. The agency without courses must stay out, as the lookup
    // would fail on it.
    const { agency, course } = courseOf(agencies[index % 3]!.courses[index % 2]!.id)!;
    const isPaid = certOrderSate > 0 && certOrderSate < 5;
    const addTime = pastTime(index * 2, '11:20');
    // Student ids leave room for ten per order, so the five of index 6 get 820061 to 820065
    // without meeting those of index 7.
    const applyForAunts = pickSome(workers(db), index * 3, count).map((worker, place) => ({
      ...studentOf(820001 + index * 10 + place, worker),
      free: place === 1 ? 1 : 0,
      offlineTrainingFlag: isTrained ? 1 : 0,
      trainingImgUrl: isTrained ? [1, 2].map((room) => samplePicture(`room-${room}.jpg`)) : [],
      examMode: isOnline ? 1 : 0,
      maxScore: isOnline && place === 0 && isPaid ? 86 : undefined,
      paperworkImgUrl: place === 2 ? '' : worker.auntHeadPhoto,
      examSiteImgUrlList:
        isOnline || place || !isPaid ? [] : [3, 4].map((room) => samplePicture(`room-${room}.jpg`)),
    }));
    // The second student is free and is left out of payCash, so an order for two costs 28000 fen.
    // The state from the table follows the spread of `asExamOrder`, whose hooks are thus kept for
    // orders still to be paid or cancelled.
    return {
      id: `K${202600001 + index}`,
      ...asExamOrder,
      productIds: course.id,
      certOrderSate,
      certAgencyName: agency.name,
      title: course.name,
      addTime,
      combineState: isPaid ? 1 : certOrderSate ? 3 : 0,
      payState: isPaid ? 1 : 0,
      payTime: isPaid ? addTime + DAY / 8 : undefined,
      payCash: EXAM_FEE * applyForAunts.filter(({ free }) => !free).length,
      applyForAunts,
      // Nobody has said yet where the certificates of the third one go.
      orderAddress: isPaid && index !== 2 ? address : undefined,
      logisticsOrder:
        certOrderSate === 3
          ? {
              logisticsCompanyLogo: samplePicture('service-3.png'),
              logisticsCompanyName: pick(['飞鹿速运', '长风快递'], index),
              logisticsNo: `FL${7310045500 + index}`,
            }
          : undefined,
    };
  });
