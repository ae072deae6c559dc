import { RecordClassAdvertising } from './RecordClassAdvertising';
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { RecordClassDetail } from './detail/RecordClassDetail';
import { RecordClassWatch } from './RecordClassWatch';
import { CourseCertificateDescription } from './CourseCertificateDescription';
import { PublishComments } from './PublishComments';
import { RecordClass } from './RecordClass';
import { RecordClassManager } from './RecordClassManager';
import { RecordClassPrice } from './RecordClassPrice';
import { RecordClassStudent } from './RecordClassStudent';
import { TRouterNameEnum_Training_RecordClass as Route } from './routes';

export const RouterStackScreen_Training_RecordClass: RouterStackScreenItem[] = [
  screen(Route.RecordClass, () => RecordClass, '我的录播课', ['id']),
  screen(Route.RecordClassManager, () => RecordClassManager, '售卖课程配置'),
  screen(Route.RecordClassAdvertising, () => RecordClassAdvertising, '推广招生', ['id', 'type']),
  screen(Route.RecordClassDetail, () => RecordClassDetail, '在线培训', ['id', 'type']),
  screen(Route.RecordClassStudent, () => RecordClassStudent, '学员统计', ['detail.id']),
  screen(Route.RecordClassPrice, () => RecordClassPrice, '调整课程售价', ['detail.id']),
  screen(Route.RecordClassWatch, () => RecordClassWatch, '课程观看', ['url']),
  screen(Route.CourseCertificateDescription, () => CourseCertificateDescription, '课程证书说明'),
  screen(Route.PublishComments, () => PublishComments, '发表评价', ['courseId']),
];
