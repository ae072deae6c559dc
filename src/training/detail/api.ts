/*
 * Asks the server about one course: its record, score, comments, package and recommendations, and
 * sends a new comment. Most addresses come from the shared route table by name. Questions for a
 * list unwrap the page and give an empty array when nothing came, while the others hand on the
 * answer, which may be null.
 */
import { urlsOf } from '../../services/urlTable';
import type { Page } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { CourseComment, CourseRecord } from '../records';
import { URLConfig_Training_RecordClass } from '../recorded/routes';

const urls = urlsOf(URLConfig_Training_RecordClass);

/** More than any course has. */
const ALL = 999;

export const queryCourse = (id: Id) =>
  request.post<CourseRecord | null>(urls.queryClassDetail, { id });

export const queryAverageScore = (id: Id) =>
  request.post<number | null>(urls.queryCalcCommentScore, { id });

export const countComments = (courseId: Id) =>
  request.post<number | null>(urls.queryCount, { courseId });

/**
 * Asks for all comments as one page of 999, so callers need no paging.
 */
export const queryComments = async (courseId: Id) =>
  (
    await request.post<Page<CourseComment>>(urls.queryCoursecommentList, {
      courseId,
      pageSize: ALL,
    })
  )?.dataList ?? [];

/** The courses that are sold together as this one. */
export const queryPackage = async (id: Id) =>
  (
    await request.post<Page<CourseRecord>>(urls.queryPackgeCouresDetail, {
      id,
      pageSize: ALL,
    })
  )?.dataList ?? [];

/**
 * Gives its path directly instead of through the table, and sends no page size.
 */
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
