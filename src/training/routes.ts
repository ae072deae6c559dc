import type { Id } from '../services/request/sent';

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

declare module '../services/navigation/routeGroup' {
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
