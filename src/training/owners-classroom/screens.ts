import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { CommercialCollege } from './CommercialCollege';
import { MyClass } from './MyClass';
import { TRouterNameEnum_BossClassroom as Route } from './routes';

export const RouterStackScreen_BossClassroom: RouterStackScreenItem[] = [
  screen(Route.CommercialCollege, () => CommercialCollege, '老板讲堂'),
  screen(Route.MyClass, () => MyClass, '我的课程'),
];
