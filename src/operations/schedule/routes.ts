import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_SchedulingList = {
  schedulingList: 'schedulingList',
  AddFlight: 'AddFlight',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    schedulingList: undefined;
    AddFlight:
      | {
          /** The booking to change; absent to add one. */
          id?: Id;
          auntId?: Id;
          /** Route to go to after adding; the schedule when absent. */
          name?: string;
        }
      | undefined;
  }
}
