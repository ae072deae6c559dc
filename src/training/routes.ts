import type { Id } from '../services/request/sent';
import { ROUTE_CURRENT_PAGE, type URLConfigEntry } from '../services/routeGroup';

export const TRouterNameEnum_Training = {
  OnlineTrainEarnings: 'OnlineTrainEarnings',
  ReferralSetting: 'ReferralSetting',
  /** The host opens this screen by another name. */
  StudentStatistics: 'OnlineTrainStudent',
  NotificationSetting: 'NotificationSetting',
  StudentCredentialDes: 'StudentCredentialDes',
  DoubleTeacherClass: 'DoubleTeacherClass',
  DoubleTeacherClassDetail: 'DoubleTeacherClassDetail',
  RecruitmentPoster: 'RecruitmentPoster',
  StudentCountSearch: 'StudentCountSearch',
} as const;

export const HTTP_Training = {
  queryStatisticsCount: 'queryStatisticsCount',
  queryStatisticsListData: 'queryStatisticsListData',
  queryClassList: 'queryClassList',
  queryClassStudentInfo: 'queryClassStudentInfo',
  queryStudentList: 'queryStudentList',
} as const;

export const URLConfig_Training: URLConfigEntry[] = [
  {
    name: HTTP_Training.queryStatisticsCount,
    config: {
      route: TRouterNameEnum_Training.StudentStatistics,
      desc: '查询学员统计数据',
      url: '/b/coursestudentrel/queryStatisticsCount',
    },
  },
  {
    name: HTTP_Training.queryStatisticsListData,
    config: {
      route: TRouterNameEnum_Training.StudentStatistics,
      desc: '查询学员统计-学员列表',
      url: '/b/coursestudentclue/queryPageList',
    },
  },
  {
    name: HTTP_Training.queryClassList,
    config: {
      route: TRouterNameEnum_Training.StudentStatistics,
      desc: '查询课程列表',
      url: '/b/courseinfo/queryPageList',
    },
  },
  {
    name: HTTP_Training.queryClassStudentInfo,
    config: {
      route: ROUTE_CURRENT_PAGE,
      desc: '查询课程学员关联信息列表',
      url: '/b/coursestudentrel/queryPageList',
    },
  },
  {
    name: HTTP_Training.queryStudentList,
    config: {
      route: ROUTE_CURRENT_PAGE,
      desc: '查询课程学员关联信息列表',
      url: '/b/coursestudentrel/queryStudentList',
    },
  },
];

declare module '../services/routeGroup' {
  interface RouteParams {
    OnlineTrainEarnings: undefined;
    ReferralSetting: undefined;
    OnlineTrainStudent: undefined;
    NotificationSetting: undefined;
    StudentCredentialDes: undefined;
    DoubleTeacherClass: undefined;
    DoubleTeacherClassDetail: { id: Id; callback?: () => void };
    RecruitmentPoster: undefined;
    StudentCountSearch: undefined;
  }
}
