import { type RouterStackScreenItem } from '../../services/routeGroup';
import { EmployeeDetail } from './employee/EmployeeDetail';
import { StaffList } from './list/StaffList';
import { AddPostAuth } from './posts/AddPostAuth';
import { ChoosePostAuth } from './posts/ChoosePostAuth';
import { PostAuthConfig } from './posts/PostAuthConfig';
import { PostAuthItemConfig } from './posts/PostAuthItemConfig';
import { TRouterNameEnum_StaffManage as Route } from './routes';
import { StaffSelect } from './select/StaffSelect';

export const RouterStackScreen_StaffManage: RouterStackScreenItem[] = [
  {
    name: Route.staffmanage,
    get component() {
      return StaffList;
    },
    options: { title: '员工管理' },
  },
  {
    name: Route.EmployeeDetail,
    get component() {
      return EmployeeDetail;
    },
    options: { title: '员工详情' },
  },
  {
    name: Route.ChoosePostAuth,
    get component() {
      return ChoosePostAuth;
    },
    options: { title: '岗位权限' },
  },
  {
    name: Route.AddPostAuth,
    get component() {
      return AddPostAuth;
    },
    options: { title: '新建岗位权限' },
  },
  {
    name: Route.PostAuthConfig,
    get component() {
      return PostAuthConfig;
    },
    options: { title: '权限配置' },
  },
  {
    name: Route.PostAuthItemConfig,
    get component() {
      return PostAuthItemConfig;
    },
    options: { title: '岗位权限项配置' },
  },
  {
    name: Route.StaffSelect,
    get component() {
      return StaffSelect;
    },
    options: { title: '员工列表' },
  },
];
