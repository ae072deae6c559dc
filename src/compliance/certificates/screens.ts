import type { RouterStackScreenItem } from '../../services/routeGroup';
import { Certificate } from './home/Certificate';
import { ExamineDetail } from './order/ExamineDetail';
import { ExamineOrderPostAddress } from './order/ExamineOrderPostAddress';
import { ExamineExercise } from './home/ExamineExercise';
import { StudentCertificate } from './students/StudentCertificate';
import { TRouterNameEnum_Certificate as Route } from './routes';

export const RouterStackScreen_Certificate: RouterStackScreenItem[] = [
  {
    name: Route.Certificate,
    get component() {
      return Certificate;
    },
    options: { title: '考试报证' },
  },
  {
    name: Route.ExamineDetail,
    get component() {
      return ExamineDetail;
    },
    options: { title: '考试报证详情' },
  },
  {
    name: Route.ExamineOrderPostAddress,
    get component() {
      return ExamineOrderPostAddress;
    },
    options: { title: '确认邮寄地址' },
  },
  {
    name: Route.ExamineExercise,
    get component() {
      return ExamineExercise;
    },
    options: { title: '考试练习' },
  },
  {
    name: Route.StudentCertificate,
    get component() {
      return StudentCertificate;
    },
    options: { title: '考试报证' },
  },
];
