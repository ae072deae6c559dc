/*
 * Lists the invite screen with its title. The arrow function delays reading `InviteRegister` until
 * it is called.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { InviteRegister } from './InviteRegister';
import { TRouterNameEnum_Activity as Route } from './routes';

export const RouterStackScreen_Activity: RouterStackScreenItem[] = [
  screen(Route.InviteRegister, () => InviteRegister, '邀请有礼', ['id']),
];
