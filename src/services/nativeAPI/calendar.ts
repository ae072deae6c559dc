import { callHost } from '../hostCall';

type Access = 'authorized' | 'denied' | 'restricted' | 'undetermined';

export interface CalendarEvent {
  calendarId: string;
  /** ISO 8601, in UTC. */
  startDate: string;
  endDate: string;
  location: string;
}

/** The phone's own calendar. A host without it leaves the access undetermined. */
export const calendar = {
  /** Has the phone ask the user, if it has not done so yet. */
  requestAccess: (): Promise<unknown> => callHost('calendar', 'requestAccess').catch(() => {}),
  getAccess: (): Promise<Access> =>
    callHost<Access>('calendar', 'getAccess').catch(() => 'undetermined'),
  queryCalendars: () => callHost<{ id: string; isPrimary?: boolean }[]>('calendar', 'getCalendars'),
  saveEvent: (title: string, event: CalendarEvent): Promise<unknown> =>
    callHost('calendar', 'saveEvent', { title, ...event }),
};
