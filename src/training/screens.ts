import { DoubleTeacherClass } from './cloud/DoubleTeacherClass';
import { DoubleTeacherClassDetail } from './cloud/DoubleTeacherClassDetail';
import { OnlineTrainEarnings } from './earnings/OnlineTrainEarnings';
import { NotificationSetting } from './settings/NotificationSetting';
import { ReferralSetting } from './settings/ReferralSetting';
import { StudentCredentialDes } from './settings/StudentCredentialDes';
import { RecruitmentPoster } from './promotion/RecruitmentPoster';
import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
import { StudentCountSearch } from './students/list/StudentCountSearch';
import { StudentStatistics } from './students/statistics/StudentStatistics';
import { TRouterNameEnum_Training as Route } from './routes';

export const RouterStackScreen_Training: RouterStackScreenItem[] = [
  screen(Route.OnlineTrainEarnings, () => OnlineTrainEarnings, '订单收益'),
  screen(Route.ReferralSetting, () => ReferralSetting, '转介绍配置'),
  screen(Route.StudentStatistics, () => StudentStatistics, '学员统计'),
  screen(Route.NotificationSetting, () => NotificationSetting, '学员动态通知设置'),
  screen(Route.StudentCredentialDes, () => StudentCredentialDes, '学员课程证书说明'),
  screen(Route.DoubleTeacherClass, () => DoubleTeacherClass, 'Kestrin云课堂'),
  screen(Route.DoubleTeacherClassDetail, () => DoubleTeacherClassDetail, '课程详情', ['id']),
  screen(Route.RecruitmentPoster, () => RecruitmentPoster, '招生海报'),
  screen(Route.StudentCountSearch, () => StudentCountSearch),
];
