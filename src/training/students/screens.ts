import type { RouterStackScreenItem } from '../../services/routeGroup';
import { StudentFollowUpDetails } from './detail/StudentFollowUpDetails';
import { StudentFollowUpAdd } from './form/StudentFollowUpAdd';
import { StudentFollowUp } from './list/StudentFollowUp';
import { StudentFollowUpFilter } from './list/StudentFollowUpFilter';
import { StudentFollowUpLabelAdd } from './labels/StudentFollowUpLabelAdd';
import { StudentFollowUpLabelManage } from './labels/StudentFollowUpLabelManage';
import { TRouterNameEnum_Training_StudentFollowUp as Route } from './routes';

export const RouterStackScreen_Training_StudentFollowUp: RouterStackScreenItem[] = [
  {
    name: Route.StudentFollowUp,
    get component() {
      return StudentFollowUp;
    },
    options: { title: '学员跟进' },
  },
  {
    name: Route.StudentFollowUpFilter,
    get component() {
      return StudentFollowUpFilter;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.StudentFollowUpLabelAdd,
    get component() {
      return StudentFollowUpLabelAdd;
    },
    options: { title: '添加标签' },
  },
  {
    name: Route.StudentFollowUpLabelManage,
    get component() {
      return StudentFollowUpLabelManage;
    },
    options: { title: '管理标签' },
  },
  {
    name: Route.StudentFollowUpDetails,
    get component() {
      return StudentFollowUpDetails;
    },
    options: { title: '学员详情' },
  },
  {
    name: Route.StudentFollowUpAdd,
    get component() {
      return StudentFollowUpAdd;
    },
    options: { title: '编辑线索' },
  },
];
