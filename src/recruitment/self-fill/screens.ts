import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { IndependentDemand } from './IndependentDemand';
import { InviteClueDetail } from './InviteClueDetail';
import { TRouterNameEnum_IndependentDemand as Route } from './routes';

export const RouterStackScreen_IndependentDemand: RouterStackScreenItem[] = [
  screen(Route.IndependentDemand, () => IndependentDemand, '自主填需求'),
  screen(Route.InviteClueDetail, () => InviteClueDetail, '邀请详情'),
];
