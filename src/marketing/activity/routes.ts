import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Activity = {
  InviteRegister: 'InviteRegister',
} as const;

export const HTTP_Activity = {} as const;

export const URLConfig_Activity: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    InviteRegister: { id: Id };
  }
}
