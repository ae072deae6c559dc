import type { RouterStackScreenItem } from '../../services/routeGroup';
import { WantedCol } from './WantedCol';
import { BatchRecruitment } from './BatchRecruitment';
import { TRouterNameEnum_Recruitment as Route } from './routes';

export const RouterStackScreen_Recruitment: RouterStackScreenItem[] = [
  {
    name: Route.wantedCol,
    get component() {
      return WantedCol;
    },
    options: { title: '招聘栏' },
  },
  {
    name: Route.BatchRecruitment,
    get component() {
      return BatchRecruitment;
    },
    options: { title: '选择客户需求' },
  },
];
