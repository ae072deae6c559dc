import type { Page } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { urlsOf } from '../../services/urlTable';
import type { CourseRecord, CourseVisitor } from '../records';
import { URLConfig_Training } from '../api';
import { URLConfig_Training_RecordClass } from '../course-page/api';

const urls = urlsOf(URLConfig_Training, URLConfig_Training_RecordClass);

/** Puts a course on the company's shelf, or takes it off. */
export const changeShelf = (courseId: Id, dockState: 0 | 1) =>
  request.post('/b/courseinfo/updateDockState', { courseId, dockState });

/** Whole fen. */
export const changePrice = (courseId: Id, salePrice: number, marketPrice: number) =>
  request.post('/b/courseinfo/updatePrice', { courseId, salePrice, marketPrice });

export const queryVisitors = (query: { pageNum: number; courseId: Id }) =>
  request.post<Page<CourseVisitor>>(urls.queryStudentList, query);

export const queryAverageScore = (id: Id) =>
  request.post<number | null>(urls.queryCalcCommentScore, { id });

export const countComments = (courseId: Id) =>
  request.post<number | null>(urls.queryCount, { courseId });

export const queryRecommended = async (courseId: Id) =>
  (await request.post<Page<CourseRecord>>('/b/courseinfo/queryRecommendCourses', { courseId }))
    ?.dataList ?? [];

/** Scores from 1 to 5. */
export interface NewCourseComment {
  courseId: Id;
  score: number;
  teacherClassStatusScore: number;
  teacherClassEasyScore: number;
  learnEffectScore: number;
  content: string;
}

export const addComment = (comment: NewCourseComment) =>
  request.post(urls.addCoursecomment, comment);
