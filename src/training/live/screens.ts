/*
 * Ties each route of live teaching to its component and its title. Components are wrapped in
 * functions, so they are looked up when asked for and not while the list is built. The arrays at
 * the end name route parameters, such as `id` for the course to show.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { EditTemplate } from './EditTemplate';
import { LiveClass } from './LiveClass';
import { LiveClassCreate } from './LiveClassCreate';
import { LiveClassDetail } from './LiveClassDetail';
import { LiveClassEdit } from './LiveClassEdit';
import { SelectCourseTemplate } from './SelectCourseTemplate';
import { TRouterNameEnum_Training_LiveClass as Route } from './routes';

export const RouterStackScreen_Training_LiveClass: RouterStackScreenItem[] = [
  screen(Route.LiveClass, () => LiveClass, '我要直播'),
  screen(Route.LiveClassCreate, () => LiveClassCreate, '创建我的直播课'),
  screen(Route.LiveClassDetail, () => LiveClassDetail, '课程详情', ['id']),
  screen(Route.LiveClassEdit, () => LiveClassEdit, '编辑课程简介', ['id']),
  screen(Route.SelectCourseTemplate, () => SelectCourseTemplate, '封面模板'),
  screen(Route.EditTemplate, () => EditTemplate, '编辑模板', ['url']),
];
