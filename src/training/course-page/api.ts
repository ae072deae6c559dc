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
