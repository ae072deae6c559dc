/*
 * Plays the phone's calendar without keeping events: access is granted without a question, two
 * fixed calendars are offered, and a saved event is shown as a notice.
 */
import { dayjs } from '../../../src/services/dates';
import type { HostModule } from '../hostModule';
import { showNotice } from '../notice';

interface SavedEvent {
  title: string;
  startDate: string;
  endDate: string;
  location: string;
}

/** The phone's calendar, whose access the user has granted. */
export const calendar: HostModule = {
  requestAccess: { run: () => 'authorized' },
  getAccess: { run: () => 'authorized' },
  getCalendars: {
    // Only the second is primary, so a caller must look at the flag and not take the first.
    run: () => [
      { id: 'holidays', isPrimary: false },
      { id: 'own', isPrimary: true },
    ],
  },
  saveEvent: {
    run: ({ title, startDate, endDate, location }: SavedEvent) => {
      const [start, end] = [dayjs(startDate), dayjs(endDate)];
      showNotice(
        `手机日历：${start.format('YYYY-MM-DD HH:mm')} - ${end.format('HH:mm')}\n${title}\n${location}`,
      );
      // The same answer for each event.
      return 'event';
    },
  },
};
