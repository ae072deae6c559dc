import type { RouterStackScreenItem } from '../../services/routeGroup';
import { CommercialCollege } from './CommercialCollege';
import { MyClass } from './MyClass';
import { TRouterNameEnum_BossClassroom as Route } from './routes';

export const RouterStackScreen_BossClassroom: RouterStackScreenItem[] = [
  {
    name: Route.CommercialCollege,
    get component() {
      return CommercialCollege;
    },
    options: { title: '老板讲堂' },
  },
  {
    name: Route.MyClass,
    get component() {
      return MyClass;
    },
    options: { title: '我的课程' },
  },
];
