import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { StudentFollowUp } from './list/StudentFollowUp';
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
      return PlaceholderScreen;
    },
    options: { title: '筛选' },
  },
  {
    name: Route.StudentFollowUpLabelAdd,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '添加标签' },
  },
  {
    name: Route.StudentFollowUpLabelManage,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '管理标签' },
  },
  {
    name: Route.StudentFollowUpDetails,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '学员详情' },
  },
  {
    name: Route.StudentFollowUpAdd,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑线索' },
  },
];
