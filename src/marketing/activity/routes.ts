/*
 * Names the invite route and merges its parameters into the shared `RouteParams`.
 */
import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_Activity = {
  InviteRegister: 'InviteRegister',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    InviteRegister: { id: Id };
  }
}
