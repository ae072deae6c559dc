/*
 * Requests for courses, their categories and the company's course settings, with the table of list
 * addresses that the training screens use. `queryCategories` asks for a single page of 100 and
 * gives an empty list when no data comes back, so its callers need no check.
 */
import { urlsOf, urlRow } from '../services/navigation/urlTable';
import type { Page, SortInfo } from '../services/request/page';
import { ask, set } from '../services/request/request';
import type { Id } from '../services/request/sent';
import type { CourseCategory, CourseConfig, CourseRecord } from './records';
import { studentCounts, studentList } from '../shared/student/api';

export const URLConfig_Training = [
  studentList,
  studentCounts,
  urlRow(
    'queryStatisticsListData',
    '/b/coursestudentclue/queryPageList',
    '查询学员统计-学员列表',
    'OnlineTrainStudent',
  ),
  urlRow('queryClassList', '/b/courseinfo/queryPageList', '查询课程列表', 'OnlineTrainStudent'),
  urlRow('queryStudentList', '/b/coursestudentrel/queryStudentList', '查询课程学员关联信息列表'),
];

/**
 * Addresses by the name in each row: `queryCourses` finds its own under `queryClassList`, so that
 * name must stay as it is.
 */
const urls = urlsOf(URLConfig_Training);

/** 1 courses for students, 2 for owners of companies */
export const queryCategories = async (cateType?: number) =>
  (
    await ask<Page<CourseCategory>>('/b/coursecate/queryList', {
      pageSize: 100,
      cateType,
    })
  )?.dataList ?? [];

/**
 * Carries no page size; the caller counts `pageNum` up.
 */
export interface CourseQuery {
  pageNum: number;
  type: number;
  cateId?: Id;
  sortInfos: SortInfo[];
}

export const queryCourses = (query: CourseQuery) =>
  ask<Page<CourseRecord>>(urls.queryClassList, query);

/**
 * May answer null, which callers must handle before reading a setting.
 */
export const queryCourseConfig = () => ask<CourseConfig | null>('/b/courseconfig/query', {});

/** What is left out keeps its stored value. */
export const saveCourseConfig = (changes: CourseConfig) => set('/b/courseconfig/save', changes);
