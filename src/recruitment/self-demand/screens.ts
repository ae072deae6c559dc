import type { RouterStackScreenItem } from '../../services/routeGroup';
import { IndependentDemand } from '../self-fill/IndependentDemand';
import { InviteClueDetail } from '../self-fill/InviteClueDetail';
import { TRouterNameEnum_IndependentDemand as Route } from './routes';

export const RouterStackScreen_IndependentDemand: RouterStackScreenItem[] = [
  {
    name: Route.IndependentDemand,
    get component() {
      return IndependentDemand;
    },
    options: { title: '自主填需求' },
  },
  {
    name: Route.InviteClueDetail,
    get component() {
      return InviteClueDetail;
    },
    options: { title: '邀请详情' },
  },
];
