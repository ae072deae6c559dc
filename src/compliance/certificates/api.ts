import { getUrl } from '../../app/urlRegistry';
import type { Page } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type {
  CertAgency,
  CertProduct,
  ExamCatalogue,
  ExamineQuestion,
  ExamOrderRecord,
  ExamStudent,
  OrderAddress,
} from './records';
import { HTTP_Certificate as Key } from './routes';

export async function queryCatalogue(): Promise<ExamCatalogue> {
  const answer = await request.post<{
    auntExamineCertAgencyPoList?: CertAgency[] | null;
    certProductMap?: Record<string, CertProduct[] | null> | null;
  } | null>(getUrl(Key.queryCalssList), {});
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
  request.post<Page<ExamOrderRecord>>(getUrl(Key.queryExamineRecordList), {
    ...query,
    ...EXAMS,
  });

export const queryExamOrder = (id: Id) =>
  request.post<ExamOrderRecord | null>(getUrl(Key.queryOrderDetail), { id });

export const deleteExamOrder = (id: Id) => request.post(getUrl(Key.deleteExapmineOrder), { id });

/** What all students of an order have in common. */
export type SharedEvidence = Partial<
  Pick<ExamStudent, 'offlineTrainingFlag' | 'trainingImgUrl' | 'examMode'>
>;

export const saveForOrder = (orderId: Id, evidence: SharedEvidence) =>
  request.post(getUrl(Key.perfectCertPersonInfoByOrder), { orderId, ...evidence });

export type StudentPhotos = Partial<Pick<ExamStudent, 'paperworkImgUrl' | 'examSiteImgUrlList'>>;

export const saveForStudent = (orderId: Id, questionId: Id, photos: StudentPhotos) =>
  request.post(getUrl(Key.perfectCertPersonInfoByAunt), { orderId, questionId, ...photos });

export const saveOrderAddress = (orderId: Id, address: OrderAddress) =>
  request.post(getUrl(Key.updateOrderAddress), { ...address, orderId, district: '' });

export const queryQuestions = (certId: Id, companyId?: string) =>
  request.post<ExamineQuestion[] | null>(getUrl(Key.questionExercise), { certId, companyId });
