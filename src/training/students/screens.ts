import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { StudentFollowUpDetails } from './detail/StudentFollowUpDetails';
import { StudentFollowUpAdd } from './form/StudentFollowUpAdd';
import { StudentFollowUp } from './list/StudentFollowUp';
import { StudentFollowUpFilter } from './list/StudentFollowUpFilter';
import { StudentFollowUpLabelAdd } from './labels/StudentFollowUpLabelAdd';
import { StudentFollowUpLabelManage } from './labels/StudentFollowUpLabelManage';
import { TRouterNameEnum_Training_StudentFollowUp as Route } from './routes';

export const RouterStackScreen_Training_StudentFollowUp: RouterStackScreenItem[] = [
  screen(Route.StudentFollowUp, () => StudentFollowUp, '学员跟进', ['courseId']),
  screen(Route.StudentFollowUpFilter, () => StudentFollowUpFilter, '筛选'),
  screen(Route.StudentFollowUpLabelAdd, () => StudentFollowUpLabelAdd, '添加标签', ['id']),
  screen(Route.StudentFollowUpLabelManage, () => StudentFollowUpLabelManage, '管理标签'),
  screen(Route.StudentFollowUpDetails, () => StudentFollowUpDetails, '学员详情', ['id']),
  screen(Route.StudentFollowUpAdd, () => StudentFollowUpAdd, '编辑线索', ['student.studentId']),
];
