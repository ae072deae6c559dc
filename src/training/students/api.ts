import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import { sortBy, type Page, type SortInfo } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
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
import type { StudentFilter } from './routes';
import { URLConfig_Training } from '../api';
import { studentDetail, studentLabels } from '../../shared/student/api';

export const URLConfig_Training_StudentFollowUp = [
  studentLabels,
  urlRow(
    'queryStudentFollowUpListData',
    '/b/coursestudentclue/follow/queryPageList',
    '查询学员跟进列表',
    'StudentFollowUp',
  ),
  urlRow(
    'queryStudentFollowUpStatistics',
    '/b/coursestudentclue/follow/countStatistics',
    '查询学员跟进统计信息',
    'StudentFollowUp',
  ),
  urlRow(
    'addStudentFollowUpFllowInfo',
    '/b/coursestudentclue/follow/addFollow',
    '添加学员跟进信息',
    'StudentFollowUp',
  ),
  urlRow(
    'queryStudentFollowUpSource',
    '/b/coursestudentclue/follow/queryAllDictionary',
    '获取学员跟进来源',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'queryStudentFollowUpClass',
    '/b/coursestudentclue/follow/queryDictionary',
    '获取学员跟进课程',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'addCustomSourceOrClass',
    '/b/coursestudentclue/follow/addDictionary',
    '添加自定义来源或课程',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'deleteCustomSourceOrClass',
    '/b/coursestudentclue/follow/deleteDictionary',
    '删除自定义来源或课程',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'addStudentFollowUp',
    '/b/coursestudentclue/follow/add',
    '添加学员跟进',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'updateStudentFollowUp',
    '/b/coursestudentclue/follow/update',
    '修改学员跟进',
    'StudentFollowUpAdd',
  ),
  studentDetail,
];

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
  const page = await ask<Page<StudentFollowRecord>>(urls.queryStudentFollowUpListData, query);
  return (
    page && {
      ...page,
      dataList: page.dataList?.map((student) => ({ ...student, id: student.studentId })),
    }
  );
}

export const countFollowUps = (filter: FollowUpFilter) =>
  ask<FollowCountSummary | null>(urls.queryStudentFollowUpStatistics, filter);

export const addFollowUp = (entry: FollowEntry & { id?: Id | null }) =>
  change(urls.addStudentFollowUpFllowInfo, entry);

export const queryStudent = (id: Id) =>
  ask<StudentFollowRecord | null>(urls.queryStudentFollowUpDetail, { id });

interface HistoryQuery {
  id: Id;
  pageNum: number;
  pageSize: number;
}

const newestFirst = { sortInfos: sortBy('addTime') };

export const queryFollowRecords = (query: HistoryQuery) =>
  ask<Page<FollowRecord>>('/b/coursestudentclue/follow/queryCluePageList', {
    ...query,
    ...newestFirst,
  });

export const queryPurchases = (query: HistoryQuery) =>
  ask<Page<PurchasedCourse>>('/b/coursestudentclue/follow/queryPurchasedList', {
    ...query,
    ...newestFirst,
  });

/** What students are entered with, and who follows them up. */
export const queryChoices = () =>
  ask<Sent<{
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
    await ask<Page<DictionaryEntry>>(urls.queryStudentFollowUpClass, {
      type: DictionaryType.course,
    })
  )?.dataList ?? [];

export const addEntry = (type: DictionaryType, name: string) =>
  change(urls.addCustomSourceOrClass, { type, name });

export const deleteEntry = (type: DictionaryType, name: string) =>
  set(urls.deleteCustomSourceOrClass, { type, name });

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
  id ? set(urls.updateStudentFollowUp, { ...fields, id }) : change(urls.addStudentFollowUp, fields);

export interface ActivityQuery {
  pageNum: number;
  pageSize: number;
  type?: number;
  state?: number;
}

export const queryActivities = ({ pageNum, pageSize, ...filter }: ActivityQuery) =>
  ask<Page<StudentClueRecord>>(urls.queryStatisticsListData, {
    pageNum,
    pageSize,
    ...newestFirst,
    ...filter,
  });

export const changeState = (id: Id, state: number) =>
  set('/b/coursestudentclue/updateState', { id, state });
