import type { Id } from '../../services/request/sent';
import { urlRow } from '../../services/urlTable';
import type { WatchedLesson } from '../course-page/lessonTexts';
import type { CourseConfig, CourseRecord } from '../records';

export const TRouterNameEnum_Training_RecordClass = {
  RecordClass: 'RecordClass',
  RecordClassManager: 'RecordClassManager',
  RecordClassAdvertising: 'RecordClassAdvertising',
  RecordClassDetail: 'RecordClassDetail',
  RecordClassStudent: 'RecordClassStudent',
  RecordClassPrice: 'RecordClassPrice',
  RecordClassWatch: 'RecordClassWatch',
  CourseCertificateDescription: 'CourseCertificateDescription',
  PublishComments: 'PublishComments',
} as const;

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

declare module '../../services/routeGroup' {
  interface RouteParams {
    RecordClass: { id?: Id } | undefined;
    RecordClassManager: { callback?: () => void } | undefined;
    /** Without an `id` the company's whole school is promoted. */
    RecordClassAdvertising:
      | {
          id?: Id;
          title?: string;
          /** "doubleTeacher" for a cloud-classroom course. */
          type?: string;
          subTitle?: string;
          coverUrl?: string;
          /** "1" a course's row, "2" the list's general entry, "3" a course's detail. */
          fromSource?: string;
        }
      | undefined;
    /** `type` is a mode of the course cell, `source` the category's name. */
    RecordClassDetail: { id: Id; type?: string; source?: string };
    RecordClassStudent: { detail: CourseRecord };
    RecordClassPrice: {
      detail: CourseRecord;
      referralInfo?: CourseConfig;
      callback?: () => void;
    };
    /** `title` names the lesson, `pageTitle` goes into the header. */
    RecordClassWatch: WatchedLesson;
    CourseCertificateDescription: undefined;
    PublishComments: { courseId: Id };
  }
}
