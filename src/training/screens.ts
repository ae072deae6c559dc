import { DoubleTeacherClass } from './cloud/DoubleTeacherClass';
import { DoubleTeacherClassDetail } from './cloud/DoubleTeacherClassDetail';
import { OnlineTrainEarnings } from './earnings/OnlineTrainEarnings';
import { NotificationSetting } from './settings/NotificationSetting';
import { ReferralSetting } from './settings/ReferralSetting';
import { StudentCredentialDes } from './settings/StudentCredentialDes';
import { RecruitmentPoster } from './promotion/RecruitmentPoster';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { StudentCountSearch } from './students/list/StudentCountSearch';
import { StudentStatistics } from './students/statistics/StudentStatistics';
import { TRouterNameEnum_Training as Route } from './routes';

export const RouterStackScreen_Training: RouterStackScreenItem[] = [
  {
    name: Route.OnlineTrainEarnings,
    get component() {
      return OnlineTrainEarnings;
    },
    options: { title: '订单收益' },
  },
  {
    name: Route.ReferralSetting,
    get component() {
      return ReferralSetting;
    },
    options: { title: '转介绍配置' },
  },
  {
    name: Route.StudentStatistics,
    get component() {
      return StudentStatistics;
    },
    options: { title: '学员统计' },
  },
  {
    name: Route.NotificationSetting,
    get component() {
      return NotificationSetting;
    },
    options: { title: '学员动态通知设置' },
  },
  {
    name: Route.StudentCredentialDes,
    get component() {
      return StudentCredentialDes;
    },
    options: { title: '学员课程证书说明' },
  },
  {
    name: Route.DoubleTeacherClass,
    get component() {
      return DoubleTeacherClass;
    },
    options: { title: 'Kestrin云课堂' },
  },
  {
    name: Route.DoubleTeacherClassDetail,
    get component() {
      return DoubleTeacherClassDetail;
    },
    options: { title: '课程详情' },
  },
  {
    name: Route.RecruitmentPoster,
    get component() {
      return RecruitmentPoster;
    },
    options: { title: '招生海报' },
  },
  {
    name: Route.StudentCountSearch,
    get component() {
      return StudentCountSearch;
    },
    options: HIDDEN_HEADER,
  },
];
