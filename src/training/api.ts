import { urlsOf } from '../services/urlTable';
import type { Page, SortInfo } from '../services/request/page';
import { request } from '../services/request/request';
import type { Id } from '../services/request/sent';
import type { CourseCategory, CourseConfig, CourseRecord, CourseVisitor } from './records';
import { URLConfig_Training } from './routes';

const urls = urlsOf(URLConfig_Training);

/** 1 courses for students, 2 for owners of companies */
export const queryCategories = async (cateType?: number) =>
  (
    await request.post<Page<CourseCategory>>('/b/coursecate/queryList', {
      pageSize: 100,
      cateType,
    })
  )?.dataList ?? [];

export interface CourseQuery {
  pageNum: number;
  type: number;
  cateId?: Id;
  sortInfos: SortInfo[];
}

export const queryCourses = (query: CourseQuery) =>
  request.post<Page<CourseRecord>>(urls.queryClassList, query);

export const queryCourseConfig = () =>
  request.post<CourseConfig | null>('/b/courseconfig/query', {});

export const queryVisitors = (query: { pageNum: number; courseId: Id }) =>
  request.post<Page<CourseVisitor>>(urls.queryStudentList, query);

/** Puts a course on the company's shelf, or takes it off. */
export const changeShelf = (courseId: Id, dockState: 0 | 1) =>
  request.post('/b/courseinfo/updateDockState', { courseId, dockState });

/** Whole fen. */
export const changePrice = (courseId: Id, salePrice: number, marketPrice: number) =>
  request.post('/b/courseinfo/updatePrice', { courseId, salePrice, marketPrice });

/** What is left out keeps its stored value. */
export const saveCourseConfig = (changes: CourseConfig) =>
  request.post('/b/courseconfig/save', changes);
