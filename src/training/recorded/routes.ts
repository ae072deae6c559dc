import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';
import type { WatchedLesson } from '../detail/lessonTexts';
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

export const HTTP_Training_RecordClass = {
  queryClassDetail: 'queryClassDetail',
  queryPackgeCouresDetail: 'queryPackgeCouresDetail',
  queryCalcCommentScore: 'queryCalcCommentScore',
  queryCount: 'queryCount',
  queryCoursecommentList: 'queryCoursecommentList',
  addCoursecomment: 'addCoursecomment',
} as const;

export const URLConfig_Training_RecordClass: URLConfigEntry[] = [
  {
    name: HTTP_Training_RecordClass.queryClassDetail,
    config: {
      route: TRouterNameEnum_Training_RecordClass.RecordClassDetail,
      desc: '查询课程详情',
      url: '/b/courseinfo/queryDetail',
    },
  },
  {
    name: HTTP_Training_RecordClass.queryPackgeCouresDetail,
    config: {
      route: TRouterNameEnum_Training_RecordClass.RecordClassDetail,
      desc: '查询套餐课程详情',
      url: '/b/courseinfo/queryDetail4Package',
    },
  },
  {
    name: HTTP_Training_RecordClass.queryCalcCommentScore,
    config: {
      route: TRouterNameEnum_Training_RecordClass.RecordClassDetail,
      desc: '计算评分',
      url: '/b/courseinfo/calcCommentScore',
    },
  },
  {
    name: HTTP_Training_RecordClass.queryCount,
    config: {
      route: TRouterNameEnum_Training_RecordClass.RecordClassDetail,
      desc: '查询课程评价数量',
      url: '/b/coursecomment/queryCount',
    },
  },
  {
    name: HTTP_Training_RecordClass.queryCoursecommentList,
    config: {
      route: TRouterNameEnum_Training_RecordClass.RecordClassDetail,
      desc: '查询课程评价列表',
      url: '/b/coursecomment/queryPageList',
    },
  },
  {
    name: HTTP_Training_RecordClass.addCoursecomment,
    config: {
      route: TRouterNameEnum_Training_RecordClass.PublishComments,
      desc: '发表课程评价',
      url: '/b/coursecomment/add',
    },
  },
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
