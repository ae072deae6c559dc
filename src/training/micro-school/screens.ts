import type { RouterStackScreenItem } from '../../services/routeGroup';
import { ClassConfig } from './ClassConfig';
import { SmallSchool } from './SmallSchool';
import { TRouterNameEnum_SmallSchool as Route } from './routes';

export const RouterStackScreen_SmallSchool: RouterStackScreenItem[] = [
  {
    name: Route.SmallSchool,
    get component() {
      return SmallSchool;
    },
    options: { title: '我的网校' },
  },
  {
    name: Route.ClassConfig,
    get component() {
      return ClassConfig;
    },
    options: { title: '课程配置' },
  },
];
