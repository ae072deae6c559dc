import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Recruitment as Route } from './routes';

export const RouterStackScreen_Recruitment: RouterStackScreenItem[] = [
  {
    name: Route.wantedCol,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '招聘栏' },
  },
  {
    name: Route.BatchRecruitment,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择客户需求' },
  },
];
