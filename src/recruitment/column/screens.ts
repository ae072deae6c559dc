import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { WantedCol } from './WantedCol';
import { BatchRecruitment } from './BatchRecruitment';
import { TRouterNameEnum_Recruitment as Route } from './routes';

export const RouterStackScreen_Recruitment: RouterStackScreenItem[] = [
  screen(Route.wantedCol, () => WantedCol, '招聘栏'),
  screen(Route.BatchRecruitment, () => BatchRecruitment, '选择客户需求'),
];
