/*
 * Lists the server's routes for course details and comments, and asks three of them: for a course,
 * its comments and its package. The rows pass through urlsOf, and each question picks its address
 * from the result by name. Lists are taken out of their page, so callers get an array even when
 * the answer or its dataList is missing.
 */
import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { CourseComment, CourseRecord } from '../records';

/**
 * The first text of a row is the key read from urls below, so its spelling must change in both
 * places together.
 */
export const URLConfig_Training_RecordClass = [
  urlRow('queryClassDetail', '/b/courseinfo/queryDetail', '查询课程详情', 'RecordClassDetail'),
  urlRow(
    'queryPackgeCouresDetail',
    '/b/courseinfo/queryDetail4Package',
    '查询套餐课程详情',
    'RecordClassDetail',
  ),
  urlRow(
    'queryCalcCommentScore',
    '/b/courseinfo/calcCommentScore',
    '计算评分',
    'RecordClassDetail',
  ),
  urlRow('queryCount', '/b/coursecomment/queryCount', '查询课程评价数量', 'RecordClassDetail'),
  urlRow(
    'queryCoursecommentList',
    '/b/coursecomment/queryPageList',
    '查询课程评价列表',
    'RecordClassDetail',
  ),
  urlRow('addCoursecomment', '/b/coursecomment/add', '发表课程评价', 'PublishComments'),
];

const urls = urlsOf(URLConfig_Training_RecordClass);

/** More than any course has. */
const ALL = 999;

export const queryCourse = (id: Id) => ask<CourseRecord | null>(urls.queryClassDetail, { id });

/**
 * A failed request still rejects; only an empty answer becomes an empty list.
 */
export const queryComments = async (courseId: Id) =>
  (
    await ask<Page<CourseComment>>(urls.queryCoursecommentList, {
      courseId,
      pageSize: ALL,
    })
  )?.dataList ?? [];

/** The courses that are sold together as this one. */
export const queryPackage = async (id: Id) =>
  (
    await ask<Page<CourseRecord>>(urls.queryPackgeCouresDetail, {
      id,
      pageSize: ALL,
    })
  )?.dataList ?? [];
