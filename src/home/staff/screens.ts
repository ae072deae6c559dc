import { type RouterStackScreenItem, screen } from '../../services/routeGroup';
import { EmployeeDetail } from './employee/EmployeeDetail';
import { StaffList } from './list/StaffList';
import { AddPostAuth } from './posts/AddPostAuth';
import { ChoosePostAuth } from './posts/ChoosePostAuth';
import { PostAuthConfig } from './posts/PostAuthConfig';
import { PostAuthItemConfig } from './posts/PostAuthItemConfig';
import { TRouterNameEnum_StaffManage as Route } from './routes';
import { StaffSelect } from './select/StaffSelect';

export const RouterStackScreen_StaffManage: RouterStackScreenItem[] = [
  screen(Route.staffmanage, () => StaffList, '员工管理'),
  screen(Route.EmployeeDetail, () => EmployeeDetail, '员工详情', ['employeeInfo.id']),
  screen(Route.ChoosePostAuth, () => ChoosePostAuth, '岗位权限', []),
  screen(Route.AddPostAuth, () => AddPostAuth, '新建岗位权限', ['postAuthId']),
  screen(Route.PostAuthConfig, () => PostAuthConfig, '权限配置', ['postAuthId']),
  screen(Route.PostAuthItemConfig, () => PostAuthItemConfig, '岗位权限项配置', ['title']),
  screen(Route.StaffSelect, () => StaffSelect, '员工列表', []),
];
