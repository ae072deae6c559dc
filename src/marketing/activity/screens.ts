import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Activity as Route } from './routes';

export const RouterStackScreen_Activity: RouterStackScreenItem[] = [
  {
    name: Route.InviteRegister,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '邀请有礼' },
  },
];
