import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_SchedulingList = {
  schedulingList: 'schedulingList',
  AddFlight: 'AddFlight',
} as const;

export const HTTP_SchedulingList = {} as const;

export const URLConfig_SchedulingList: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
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
