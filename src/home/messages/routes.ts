/**
 * Names the two message routes and declares that neither takes parameters.
 */
export const TRouterNameEnum_Message = {
  message: 'message',
  Remind: 'Remind',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    message: undefined;
    Remind: undefined;
  }
}
