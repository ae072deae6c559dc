import type { RouterStackScreenItem } from '../../services/routeGroup';
import { EditTemplate } from './EditTemplate';
import { LiveClass } from './LiveClass';
import { LiveClassCreate } from './LiveClassCreate';
import { LiveClassDetail } from './LiveClassDetail';
import { LiveClassEdit } from './LiveClassEdit';
import { SelectCourseTemplate } from './SelectCourseTemplate';
import { TRouterNameEnum_Training_LiveClass as Route } from './routes';

export const RouterStackScreen_Training_LiveClass: RouterStackScreenItem[] = [
  {
    name: Route.LiveClass,
    get component() {
      return LiveClass;
    },
    options: { title: '我要直播' },
  },
  {
    name: Route.LiveClassCreate,
    get component() {
      return LiveClassCreate;
    },
    options: { title: '创建我的直播课' },
  },
  {
    name: Route.LiveClassDetail,
    get component() {
      return LiveClassDetail;
    },
    options: { title: '课程详情' },
  },
  {
    name: Route.LiveClassEdit,
    get component() {
      return LiveClassEdit;
    },
    options: { title: '编辑课程简介' },
  },
  {
    name: Route.SelectCourseTemplate,
    get component() {
      return SelectCourseTemplate;
    },
    options: { title: '封面模板' },
  },
  {
    name: Route.EditTemplate,
    get component() {
      return EditTemplate;
    },
    options: { title: '编辑模板' },
  },
];
