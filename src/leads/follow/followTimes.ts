import type { LinkedItem } from '../../services/values/pickerData';
import { dayjs } from '../../services/values/dates';

type Time = ReturnType<typeof dayjs>;

const TIME = 'YYYY-MM-DD HH:mm:ss';
const MONTHS_AHEAD = 3;

const twoDigits = (count: number, first = 0) =>
  Array.from({ length: count }, (_, index) => String(first + index).padStart(2, '0'));

/** All hours but midnight, each with its minutes: the same for every day. */
const minutes = twoDigits(60);
const hours = twoDigits(23, 1).map((hour) => ({ [hour]: minutes }));

const dayLabel = (day: Time) => `${day.format('MM月DD日')} 周${'日一二三四五六'[day.day()]}`;

/** Today and the days up to the same date three months later. */
function daysFrom(now: Time): Time[] {
  const today = now.startOf('day');
  const end = today.add(MONTHS_AHEAD, 'month');
  return Array.from({ length: end.diff(today, 'day') }, (_, index) => today.add(index, 'day'));
}

/** The linked columns of day, hour and minute. */
export const timeColumns = (now: Time): LinkedItem[] =>
  daysFrom(now).map((day) => ({ [dayLabel(day)]: hours }));

export const firstChoice = (now: Time): string[] => [dayLabel(now), '10', '00'];

/** The labels under which a time stands. */
export const choiceOf = (time: Time): string[] => [
  dayLabel(time),
  time.format('HH'),
  time.format('mm'),
];

/** The time behind the chosen labels; the day's label does not name its year. */
export function timeOf([label, hour, minute]: string[], now: Time): string {
  const day = daysFrom(now).find((candidate) => dayLabel(candidate) === label) ?? now;
  return day.hour(Number(hour)).minute(Number(minute)).second(0).format(TIME);
}
