/*
 * Turns the choice of an exam course into the fields of an order, and lets the company list such
 * orders and complete them afterwards. Exam orders live among the ordinary orders and are told
 * apart by their cateId alone. The handlers for evidence, photos and addresses find an order
 * through `examOrder` and write straight into it or its students, so the next listing shows the
 * change.
 */
import type {
  ApplyForAuntInfoForm,
  ExamineQuestion,
} from '../../src/compliance/certificates/records';
import { newNumber, type Database } from './database';
import { ApiFailure, type ApiCall, type Handlers } from './handlers';
import { agencies, asExamOrder, courseOf, EXAM_FEE, type ExamOrder } from './examSamples';
import { orders, type Order } from './order';
import { findRow, listing, newestFirst } from './rows';

/**
 * The array is new but holds the same order objects, so callers may change an order but cannot add
 * one by pushing here.
 */
export const examOrders = (db: Database) =>
  orders(db).filter((order): order is ExamOrder => order.cateId === asExamOrder.cateId);

const examOrder = (db: Database, id: unknown) => findRow(examOrders(db), id, '订单不存在');

/** The order for a certificate, if one is bought. */
export function examOrderFor({
  db,
  body,
}: ApiCall): (Partial<Order> & { payCash: number }) | undefined {
  // An unknown product gives undefined, meaning that this is no exam order, whereas a known course
  // without students is a failure.
  const bought = courseOf(body.productId);
  if (!bought) return undefined;
  const students: ApplyForAuntInfoForm[] = body.applyForAuntInfoFormList ?? [];
  if (!students.length) throw new ApiFailure('请选择考试学员');
  // The spread brings the cateId by which `examOrders` finds the order again, and the hooks that
  // move certOrderSate on from 0. Three students cost 3 × 28000 = 84000 fen.
  return {
    ...asExamOrder,
    productIds: bought.course.id,
    certOrderSate: 0,
    certAgencyName: bought.agency.name,
    title: bought.course.name,
    payCash: EXAM_FEE * students.length,
    applyForAunts: students.map((student) => ({
      ...student,
      id: newNumber(db),
      free: 0,
      offlineTrainingFlag: 0,
      trainingImgUrl: [],
      examMode: 1,
      examSiteImgUrlList: [],
    })),
  };
}

const questions: [string, string[], string][] = [
  ['给新生儿洗澡时，水温最合适的是（ ）。', ['30℃ 左右', '38℃ 至\n40℃', '45℃ 以上'], 'B'],
  ['下列哪些做法可以预防老人跌倒？', ['地面保持干燥', '夜间留一盏小灯', '穿宽大的拖鞋'], 'A,B'],
  ['辅食应当从一种到多种、从稀到稠逐步添加。', ['正确', '错误'], '1'],
  ['清洁厨房油污时，可以把不同的清洁剂混在一起使用。', ['正确', '错误'], '0'],
  ['进入雇主家中工作前，首先应当（ ）。', ['洗手、换工作服', '查看冰箱', '整理卧室'], 'A'],
];

/**
 * Two answers make a statement: the first gets '1' and the second '0', so a rightChoices of '0'
 * means the second. Three answers get A, B and C; a fourth would have no letter.
 */
const exercise: ExamineQuestion[] = questions.map(([title, answers, rightChoices]) => ({
  title,
  answerList: answers.map((content, index) => ({
    content,
    // Statements are answered by yes and no, which are no letters.
    answerNo: answers.length === 2 ? String(1 - index) : 'ABC'[index]!,
  })),
  rightChoices,
}));

/** Exams that the company orders for its workers, and what they must prove for them. */
export const examOrderPaths: Handlers = {
  '/b/auntExamineCert/queryCertCate': () => ({
    auntExamineCertAgencyPoList: agencies.map(({ id, name }) => ({ id, name })),
    certProductMap: Object.fromEntries(agencies.map(({ id, courses }) => [id, courses])),
  }),
  '/b/auntExamineCert/questionExercise': () => exercise,
  '/b/order/queryPlatformOrderPageList': listing(
    examOrders,
    {
      // A negative number asks for orders in whatever state, while 0 is a real state and selects
      // only its own orders.
      certOrderSate: (wanted, { certOrderSate }) =>
        Number(wanted) < 0 || Number(wanted) === certOrderSate,
      // Name and phone are joined so that one search text can match part of either; one matching
      // student is enough to keep the order.
      certAuntNamePhoneLike: (text, { applyForAunts }) =>
        applyForAunts.some(({ name, phone }) => `${name} ${phone}`.includes(text)),
    },
    { sortInfos: newestFirst, pageSize: 20 },
  ),
  '/b/auntExamineCert/perfectCertPersonInfoByOrder': ({ db, body }) => {
    // Without orderId, the rest is copied onto each student of the order. The copy is shallow, so
    // a list of pictures in it is shared between them.
    const { orderId, ...evidence } = body;
    examOrder(db, orderId).applyForAunts.forEach((student) => Object.assign(student, evidence));
    return null;
  },
  '/b/auntExamineCert/perfectCertPersonInfoByAunt': ({ db, body }) => {
    // Here questionId is compared with the ids of the order's students, and the photos go to that
    // one student only.
    const { orderId, questionId, ...photos } = body;
    Object.assign(findRow(examOrder(db, orderId).applyForAunts, questionId), photos);
    return null;
  },
  '/b/orderaddress/add': ({ db, body }) => {
    // Replaces the former address as a whole; fields missing from the new one are not kept.
    const { orderId, ...address } = body;
    examOrder(db, orderId).orderAddress = address;
    return null;
  },
};
