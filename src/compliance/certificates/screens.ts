import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { Certificate } from './home/Certificate';
import { ExamineDetail } from './order/ExamineDetail';
import { ExamineOrderPostAddress } from './order/ExamineOrderPostAddress';
import { ExamineExercise } from './home/ExamineExercise';
import { StudentCertificate } from './students/StudentCertificate';
import { TRouterNameEnum_Certificate as Route } from './routes';

export const RouterStackScreen_Certificate: RouterStackScreenItem[] = [
  screen(Route.Certificate, () => Certificate, '考试报证'),
  screen(Route.ExamineDetail, () => ExamineDetail, '考试报证详情', ['id']),
  screen(Route.ExamineOrderPostAddress, () => ExamineOrderPostAddress, '确认邮寄地址', ['orderId']),
  screen(Route.ExamineExercise, () => ExamineExercise, '考试练习', ['certId']),
  screen(Route.StudentCertificate, () => StudentCertificate, '考试报证', [
    'loadSubmitState',
    'courseId',
  ]),
];
