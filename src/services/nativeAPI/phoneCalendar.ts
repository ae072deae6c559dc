import { Platform } from 'react-native';
import RNCalendarEvents from 'react-native-calendar-events';
import { PERMISSIONS, request } from 'react-native-permissions';

/** What iOS answers, in the words of Android. */
const answers: Record<string, string> = {
  granted: 'authorized',
  limited: 'authorized',
  blocked: 'denied',
  unavailable: 'restricted',
};

export interface CalendarEvent {
  title: string;
  /** Epoch milliseconds. */
  start: number;
  end: number;
  location: string;
}

/** The phone's own calendar. */
export const calendar = {
  /**
   * Asks the user, unless that has been done: "authorized", "denied" or
   * "restricted". The calendar's own question fails from iOS 17 on, and there it
   * must not be touched before access is given. Once its package asks for full
   * access, it can ask on all phones.
   */
  async askForAccess(): Promise<string> {
    if (Platform.OS !== 'ios') return RNCalendarEvents.requestPermissions();
    const answer = await request(PERMISSIONS.IOS.CALENDARS);
    return answers[answer] ?? answer;
  },

  /** Writes into the user's first calendar; a phone without one takes no event. */
  async saveEvent({ title, start, end, location }: CalendarEvent): Promise<void> {
    const own = (await RNCalendarEvents.findCalendars()).find(({ isPrimary }) => isPrimary);
    if (!own) return;
    await RNCalendarEvents.saveEvent(title, {
      calendarId: own.id,
      startDate: new Date(start).toISOString(),
      endDate: new Date(end).toISOString(),
      location,
    });
  },
};
