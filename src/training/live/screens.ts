import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Training_LiveClass as Route } from './routes';

export const RouterStackScreen_Training_LiveClass: RouterStackScreenItem[] = [
  {
    name: Route.LiveClass,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '我要直播' },
  },
  {
    name: Route.LiveClassCreate,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '创建我的直播课' },
  },
  {
    name: Route.LiveClassDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '课程详情' },
  },
  {
    name: Route.LiveClassEdit,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑课程简介' },
  },
  {
    name: Route.SelectCourseTemplate,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '封面模板' },
  },
  {
    name: Route.EditTemplate,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑模板' },
  },
];
