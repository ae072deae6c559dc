import { getUrl } from '../../app/urlRegistry';
import type { Page } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { CourseComment, CourseRecord } from '../records';
import { HTTP_Training_RecordClass as Key } from '../recorded/routes';

/** More than any course has. */
const ALL = 999;

export const queryCourse = (id: Id) =>
  request.post<CourseRecord | null>(getUrl(Key.queryClassDetail), { id });

export const queryAverageScore = (id: Id) =>
  request.post<number | null>(getUrl(Key.queryCalcCommentScore), { id });

export const countComments = (courseId: Id) =>
  request.post<number | null>(getUrl(Key.queryCount), { courseId });

export const queryComments = async (courseId: Id) =>
  (
    await request.post<Page<CourseComment>>(getUrl(Key.queryCoursecommentList), {
      courseId,
      pageSize: ALL,
    })
  )?.dataList ?? [];

/** The courses that are sold together as this one. */
export const queryPackage = async (id: Id) =>
  (
    await request.post<Page<CourseRecord>>(getUrl(Key.queryPackgeCouresDetail), {
      id,
      pageSize: ALL,
    })
  )?.dataList ?? [];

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
  request.post(getUrl(Key.addCoursecomment), comment);
