/*
 * Ties the route names of the staff area to their components, titles and parameter names. The
 * components are wrapped in arrow functions, so an entry reads its component only when that
 * function is called, not while the array is built.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { EmployeeDetail } from './employee/EmployeeDetail';
import { StaffList } from './list/StaffList';
import { AddPostAuth } from './posts/AddPostAuth';
import { ChoosePostAuth } from './posts/ChoosePostAuth';
import { PostAuthConfig } from './posts/PostAuthConfig';
import { PostAuthItemConfig } from './posts/PostAuthItemConfig';
import { TRouterNameEnum_StaffManage as Route } from './routes';
import { StaffSelect } from './select/StaffSelect';

/**
 * Shared by the entries below except StaffSelect, which is registered without it.
 */
const gated = { row: 'staffmanage' } as const;

/**
 * The fourth argument names route parameters; 'employeeInfo.id' reaches into a nested one.
 */
export const RouterStackScreen_StaffManage: RouterStackScreenItem[] = [
  screen(Route.staffmanage, () => StaffList, '员工管理', [], gated),
  screen(Route.EmployeeDetail, () => EmployeeDetail, '员工详情', ['employeeInfo.id'], gated),
  screen(Route.ChoosePostAuth, () => ChoosePostAuth, '岗位权限', [], gated),
  screen(Route.AddPostAuth, () => AddPostAuth, '新建岗位权限', ['postAuthId'], gated),
  screen(Route.PostAuthConfig, () => PostAuthConfig, '权限配置', ['postAuthId'], gated),
  screen(Route.PostAuthItemConfig, () => PostAuthItemConfig, '岗位权限项配置', ['title'], gated),
  screen(Route.StaffSelect, () => StaffSelect, '员工列表', []),
];
