import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ClassConfig } from './ClassConfig';
import { SmallSchool } from './SmallSchool';
import { TRouterNameEnum_SmallSchool as Route } from './routes';

export const RouterStackScreen_SmallSchool: RouterStackScreenItem[] = [
  screen(Route.SmallSchool, () => SmallSchool, '我的网校'),
  screen(Route.ClassConfig, () => ClassConfig, '课程配置'),
];
