import type { Id } from '../services/request/sent';
import { urlRow } from '../services/urlTable';
import { studentCounts, studentList } from '../shared/student/api';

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

export const URLConfig_Training = [
  studentList,
  studentCounts,
  urlRow(
    'queryStatisticsListData',
    '/b/coursestudentclue/queryPageList',
    '查询学员统计-学员列表',
    'OnlineTrainStudent',
  ),
  urlRow('queryClassList', '/b/courseinfo/queryPageList', '查询课程列表', 'OnlineTrainStudent'),
  urlRow('queryStudentList', '/b/coursestudentrel/queryStudentList', '查询课程学员关联信息列表'),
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
