import { urlsOf } from '../../services/urlTable';
import { sortBy, type Page, type SortInfo } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { URLConfig_Training } from '../routes';
import type {
  DictionaryEntry,
  FollowCountSummary,
  FollowEntry,
  FollowRecord,
  PurchasedCourse,
  StudentClueRecord,
  StudentFollowRecord,
  StudentRow,
} from './records';
import { URLConfig_Training_StudentFollowUp, type StudentFilter } from './routes';

const urls = urlsOf(URLConfig_Training, URLConfig_Training_StudentFollowUp);

export interface FollowUpFilter extends StudentFilter {
  courseId?: Id;
  followState: number;
  sortInfos: SortInfo[];
}

interface FollowUpQuery extends Partial<FollowUpFilter> {
  pageNum: number;
  pageSize: number;
  /** A piece of the name or phone number. */
  keyword?: string;
}

export async function queryFollowUps(query: FollowUpQuery): Promise<Page<StudentRow>> {
  const page = await request.post<Page<StudentFollowRecord>>(
    urls.queryStudentFollowUpListData,
    query,
  );
  return (
    page && {
      ...page,
      dataList: page.dataList?.map((student) => ({ ...student, id: student.studentId })),
    }
  );
}

export const countFollowUps = (filter: FollowUpFilter) =>
  request.post<FollowCountSummary | null>(urls.queryStudentFollowUpStatistics, filter);

export const addFollowUp = (entry: FollowEntry & { id?: Id | null }) =>
  request.post(urls.addStudentFollowUpFllowInfo, entry);

export const queryStudent = (id: Id) =>
  request.post<StudentFollowRecord | null>(urls.queryStudentFollowUpDetail, { id });

interface HistoryQuery {
  id: Id;
  pageNum: number;
  pageSize: number;
}

const newestFirst = { sortInfos: sortBy('addTime') };

export const queryFollowRecords = (query: HistoryQuery) =>
  request.post<Page<FollowRecord>>('/b/coursestudentclue/follow/queryCluePageList', {
    ...query,
    ...newestFirst,
  });

export const queryPurchases = (query: HistoryQuery) =>
  request.post<Page<PurchasedCourse>>('/b/coursestudentclue/follow/queryPurchasedList', {
    ...query,
    ...newestFirst,
  });

/** What students are entered with, and who follows them up. */
export const queryChoices = () =>
  request.post<Sent<{
    sources: DictionaryEntry[];
    belongUsers: { id: Id; name: string }[];
  }> | null>(urls.queryStudentFollowUpSource, {});

/** Numbers of the two dictionaries. */
export enum DictionaryType {
  source = 1,
  course = 2,
}

export const querySources = async () => (await queryChoices())?.sources ?? [];

export const queryCourses = async () =>
  (
    await request.post<Page<DictionaryEntry>>(urls.queryStudentFollowUpClass, {
      type: DictionaryType.course,
    })
  )?.dataList ?? [];

export const addEntry = (type: DictionaryType, name: string) =>
  request.post(urls.addCustomSourceOrClass, { type, name });

export const deleteEntry = (type: DictionaryType, name: string) =>
  request.post(urls.deleteCustomSourceOrClass, { type, name });

export interface StudentFields {
  source: string;
  courseName: string;
  studentName: string;
  studentPhone: string;
  belongUserId?: Id;
  belongUserName?: string;
  remark: string;
}

/** Without an id the student is a new one. */
export const saveStudent = (fields: StudentFields, id?: Id | null) =>
  id
    ? request.post(urls.updateStudentFollowUp, { ...fields, id })
    : request.post(urls.addStudentFollowUp, fields);

export interface ActivityQuery {
  pageNum: number;
  pageSize: number;
  type?: number;
  state?: number;
}

export const queryActivities = ({ pageNum, pageSize, ...filter }: ActivityQuery) =>
  request.post<Page<StudentClueRecord>>(urls.queryStatisticsListData, {
    pageNum,
    pageSize,
    ...newestFirst,
    ...filter,
  });

export const changeState = (id: Id, state: number) =>
  request.post('/b/coursestudentclue/updateState', { id, state });
