import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_IndependentDemand as Route } from './routes';

export const RouterStackScreen_IndependentDemand: RouterStackScreenItem[] = [
  {
    name: Route.IndependentDemand,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '自主填需求' },
  },
  {
    name: Route.InviteClueDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '邀请详情' },
  },
];
