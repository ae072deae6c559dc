/*
 * Simulates the phone's calendar: a saved event is recorded and shown in a notice, but not kept
 * for later reading.
 */
import { dayjs } from '../../../src/services/values/dates';
import { showNotice } from '../notice';
import { phone } from '../phone';

interface Details {
  startDate: string;
  endDate: string;
  location: string;
}

/** Events are recorded as "calendar.saveEvent". */
export default {
  // A test sets `phone.answers['calendar.access']` to play another permission; without it access
  // is granted.
  requestPermissions: async () => phone.answers['calendar.access'] ?? 'authorized',
  findCalendars: async () => [
    { id: 'holidays', isPrimary: false },
    { id: 'own', isPrimary: true },
  ],
  async saveEvent(title: string, details: Details) {
    phone.calls.push({ operation: 'calendar.saveEvent', args: [title, details] });
    const [start, end] = [dayjs(details.startDate), dayjs(details.endDate)];
    showNotice(
      `手机日历：${start.format('YYYY-MM-DD HH:mm')} - ${end.format('HH:mm')}\n${title}\n${details.location}`,
    );
    // Every event gets this same id, so it cannot tell two events apart.
    return 'event';
  },
};
