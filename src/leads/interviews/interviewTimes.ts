import { dayLabel, daysOf } from '../../shared/reminders/reminderTimes';
import type { LinkedItem } from '../../services/values/pickerData';
import { dayjs } from '../../services/values/dates';

type Time = ReturnType<typeof dayjs>;

const monthLabel = (time: Time) => `${time.month() + 1}月`;

/** This month and the eleven after it, with their days and half-hours. */
export const interviewTimes = (now: Time): LinkedItem[] =>
  Array.from({ length: 12 }, (_, ahead) => {
    const first = now.startOf('month').add(ahead, 'month');
    return { [monthLabel(first)]: daysOf(first) };
  });

export function tomorrowAtTen(now: Time): string[] {
  const tomorrow = now.add(1, 'day');
  return [monthLabel(tomorrow), dayLabel(tomorrow), '10:00'];
}

/** The time behind the chosen labels. A month that has gone is that of the next year. */
export function interviewTimeOf([month, day, slot]: string[], now: Time): number {
  const number = parseInt(month!);
  const year = now.year() + Number(number <= now.month());
  return dayjs(`${year}-${number}-${parseInt(day!)} ${slot}`).valueOf();
}
