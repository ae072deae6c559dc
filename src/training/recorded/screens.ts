import { RecordClassAdvertising } from '../promotion/RecordClassAdvertising';
import type { RouterStackScreenItem } from '../../services/routeGroup';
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
  {
    name: Route.RecordClass,
    get component() {
      return RecordClass;
    },
    options: { title: '我的录播课' },
  },
  {
    name: Route.RecordClassManager,
    get component() {
      return RecordClassManager;
    },
    options: { title: '售卖课程配置' },
  },
  {
    name: Route.RecordClassAdvertising,
    get component() {
      return RecordClassAdvertising;
    },
    options: { title: '推广招生' },
  },
  {
    name: Route.RecordClassDetail,
    get component() {
      return RecordClassDetail;
    },
    options: { title: '在线培训' },
  },
  {
    name: Route.RecordClassStudent,
    get component() {
      return RecordClassStudent;
    },
    options: { title: '学员统计' },
  },
  {
    name: Route.RecordClassPrice,
    get component() {
      return RecordClassPrice;
    },
    options: { title: '调整课程售价' },
  },
  {
    name: Route.RecordClassWatch,
    get component() {
      return RecordClassWatch;
    },
    options: { title: '课程观看' },
  },
  {
    name: Route.CourseCertificateDescription,
    get component() {
      return CourseCertificateDescription;
    },
    options: { title: '课程证书说明' },
  },
  {
    name: Route.PublishComments,
    get component() {
      return PublishComments;
    },
    options: { title: '发表评价' },
  },
];
