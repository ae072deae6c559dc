import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { EmployeeDetail } from './employee/EmployeeDetail';
import { StaffList } from './list/StaffList';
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
      return PlaceholderScreen;
    },
    options: { title: '岗位权限' },
  },
  {
    name: Route.AddPostAuth,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '新建岗位权限' },
  },
  {
    name: Route.PostAuthConfig,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '权限配置' },
  },
  {
    name: Route.PostAuthItemConfig,
    get component() {
      return PlaceholderScreen;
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
