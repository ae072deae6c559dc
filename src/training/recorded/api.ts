/*
 * Holds the requests for recorded courses: shelf, prices, visitors, scores, comments and
 * recommendations. Reads go through `ask`, writes through `set` or `change`. Some addresses are
 * looked up in `urls`, others are written out in place. For the shelf state, 1 is on and 0 is off.
 */
import type { Page } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { urlsOf } from '../../services/navigation/urlTable';
import type { CourseRecord, CourseVisitor } from '../records';
import { URLConfig_Training } from '../api';
import { URLConfig_Training_RecordClass } from '../course-page/api';

/**
 * Two tables are looked up as one, so a name from either can be used below.
 */
const urls = urlsOf(URLConfig_Training, URLConfig_Training_RecordClass);

/** Puts a course on the company's shelf, or takes it off. */
export const changeShelf = (courseId: Id, dockState: 0 | 1) =>
  set('/b/courseinfo/updateDockState', { courseId, dockState });

/** Whole fen. */
export const changePrice = (courseId: Id, salePrice: number, marketPrice: number) =>
  set('/b/courseinfo/updatePrice', { courseId, salePrice, marketPrice });

export const queryVisitors = (query: { pageNum: number; courseId: Id }) =>
  ask<Page<CourseVisitor>>(urls.queryStudentList, query);

export const queryAverageScore = (id: Id) => ask<number | null>(urls.queryCalcCommentScore, { id });

export const countComments = (courseId: Id) => ask<number | null>(urls.queryCount, { courseId });

/**
 * An empty answer, or one without `dataList`, becomes [], so callers get an array. A failed
 * request still rejects.
 */
export const queryRecommended = async (courseId: Id) =>
  (await ask<Page<CourseRecord>>('/b/courseinfo/queryRecommendCourses', { courseId }))?.dataList ??
  [];

/** Scores from 1 to 5. */
export interface NewCourseComment {
  /**
   * The course the comment belongs to.
   */
  courseId: Id;
  score: number;
  teacherClassStatusScore: number;
  teacherClassEasyScore: number;
  learnEffectScore: number;
  content: string;
}

export const addComment = (comment: NewCourseComment) => change(urls.addCoursecomment, comment);
