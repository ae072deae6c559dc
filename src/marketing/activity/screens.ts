import type { RouterStackScreenItem } from '../../services/routeGroup';
import { InviteRegister } from './InviteRegister';
import { TRouterNameEnum_Activity as Route } from './routes';

export const RouterStackScreen_Activity: RouterStackScreenItem[] = [
  {
    name: Route.InviteRegister,
    get component() {
      return InviteRegister;
    },
    options: { title: '邀请有礼' },
  },
];
