import { Failure } from '../../services/failure';
import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import type { Page } from '../../services/request/page';
import { inTurn } from '../../services/request/inTurn';
import { ask, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { withoutEmpty } from '../../services/values/withoutEmpty';
import type {
  CertAgency,
  CertProduct,
  ExamCatalogue,
  ExamineQuestion,
  ExamOrderRecord,
  ExamStudent,
  OrderAddress,
} from './records';

export const URLConfig_Certificate = [
  urlRow('queryCalssList', '/b/auntExamineCert/queryCertCate', '查询课程列表', 'Certificate'),
  urlRow('submintExapmineOrder', '/b/order/createResource', '提交考试订单', 'Certificate'),
  urlRow('deleteExapmineOrder', '/b/order/cancel', '删除考试订单', 'ExamineDetail'),
  urlRow('queryOrderDetail', '/b/order/queryInfo', '查询订单详情', 'ExamineDetail'),
  urlRow(
    'questionExercise',
    '/b/auntExamineCert/questionExercise',
    '查询题库练习详情',
    'ExamineExercise',
  ),
  urlRow(
    'queryExamineRecordList',
    '/b/order/queryPlatformOrderPageList',
    '查询考试报名记录',
    'ExamineExercise',
  ),
  urlRow(
    'perfectCertPersonInfoByOrder',
    '/b/auntExamineCert/perfectCertPersonInfoByOrder',
    '家政公司完善证书考试信息(根据订单)',
    'ExamineDetail',
  ),
  urlRow(
    'perfectCertPersonInfoByAunt',
    '/b/auntExamineCert/perfectCertPersonInfoByAunt',
    '家政公司完善证书考试信息(根据阿姨)',
    'ExamineDetail',
  ),
  urlRow('updateOrderAddress', '/b/orderaddress/add', '更新订单地址', 'ExamineDetail'),
];

const urls = urlsOf(URLConfig_Certificate);

export async function queryCatalogue(): Promise<ExamCatalogue> {
  const answer = await ask<{
    auntExamineCertAgencyPoList?: CertAgency[] | null;
    certProductMap?: Record<string, CertProduct[] | null> | null;
  } | null>(urls.queryCalssList, {});
  const organization = answer?.auntExamineCertAgencyPoList ?? [];
  const courses = organization.length ? Object.entries(answer?.certProductMap ?? {}) : [];
  return {
    organization,
    calssCacheMap: new Map(courses.map(([id, products]) => [parseInt(id, 10), products ?? []])),
  };
}

export interface ExamOrderQuery {
  pageNum: number;
  pageSize: number;
  /** -1 for all */
  certOrderSate: number;
  certAuntNamePhoneLike: string;
}

const EXAMS = { cateId: 17, orderType: 0 };

export const queryExamOrders = (query: ExamOrderQuery) =>
  ask<Page<ExamOrderRecord>>(urls.queryExamineRecordList, {
    ...query,
    ...EXAMS,
  });

export async function queryExamOrder(id: Id): Promise<ExamOrderRecord | null> {
  const order = await ask<ExamOrderRecord | null>(urls.queryOrderDetail, { id });
  const applyForAunts = order?.applyForAunts?.map((student) => ({
    ...student,
    trainingImgUrl: withoutEmpty(student.trainingImgUrl),
    examSiteImgUrlList: withoutEmpty(student.examSiteImgUrlList),
  }));
  return order && { ...order, applyForAunts };
}

export const deleteExamOrder = (id: Id) => set(urls.deleteExapmineOrder, { id });

/** What all students of an order have in common. */
export type SharedEvidence = Partial<
  Pick<ExamStudent, 'offlineTrainingFlag' | 'trainingImgUrl' | 'examMode'>
>;

export type StudentPhotos = Partial<Pick<ExamStudent, 'paperworkImgUrl' | 'examSiteImgUrlList'>>;

export type Evidence = SharedEvidence & StudentPhotos;

/**
 * Saves, for one student of an order or for all, what `change` makes of the order as it is stored by
 * then. Each save brings whole lists, so one follows the other.
 */
export const saveEvidence = (
  orderId: Id,
  questionId: Id | undefined,
  change: (stored: ExamOrderRecord) => Evidence,
) =>
  inTurn(`evidence ${orderId}`, async () => {
    const stored = await queryExamOrder(orderId);
    if (!stored) throw new Failure('订单已不存在，请返回核对');
    const evidence = change(stored);
    return questionId === undefined
      ? set(urls.perfectCertPersonInfoByOrder, { orderId, ...evidence })
      : set(urls.perfectCertPersonInfoByAunt, { orderId, questionId, ...evidence });
  });

export const saveOrderAddress = (orderId: Id, address: OrderAddress) =>
  set(urls.updateOrderAddress, { ...address, orderId, district: '' });

export const queryQuestions = (certId: Id, companyId?: string) =>
  ask<ExamineQuestion[] | null>(urls.questionExercise, { certId, companyId });
