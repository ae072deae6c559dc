import type { LinkedItem } from '../../services/values/pickerData';
import { dayjs } from '../../services/values/dates';

type Time = ReturnType<typeof dayjs>;

const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];
const HALF_HOUR = 30 * 60 * 1000;
const ALERT_TIME = 'YYYY-MM-DD HH:mm:00';

/** The half-hours of a day without midnight. */
const times = Array.from({ length: 47 }, (_, index) =>
  dayjs('2000-01-01')
    .add(30 * (index + 1), 'minute')
    .format('HH:mm'),
);

export const dayLabel = (day: Time) => `${day.date()}日(${WEEKDAYS[day.day()]})`;

/** The days of the month that begins with `first`, each with its times. */
export const daysOf = (first: Time): LinkedItem[] =>
  Array.from({ length: first.daysInMonth() }, (_, day) => ({
    [dayLabel(first.add(day, 'day'))]: times,
  }));

/** The year's months, and January of the next year as the thirteenth, with their days and times. */
export const timeChoices = (now: Time): LinkedItem[] =>
  Array.from({ length: 13 }, (_, month) => ({
    [`${month + 1}月`]: daysOf(now.startOf('year').add(month, 'month')),
  }));

/** The first of the offered times that is not before this one. */
function offeredFrom(time: Time): Time {
  const next = dayjs(Math.ceil(time.valueOf() / HALF_HOUR) * HALF_HOUR);
  return next.hour() || next.minute() ? next : next.add(HALF_HOUR);
}

/** The labels under which a time stands among the choices, or else the next one that does. */
export function labelsOf(wanted: Time, now: Time): string[] {
  const time = offeredFrom(wanted);
  const month = time.month() + 1 + 12 * (time.year() - now.year());
  return [`${month}月`, dayLabel(time), time.format('HH:mm')];
}

export function alertTimeOf([month, day, time]: string[], now: Time): string {
  // The thirteenth month is read as the next year's January.
  const date = dayjs(`${now.year()}-${parseInt(month!)}-${parseInt(day!)} ${time}`);
  return date.format(ALERT_TIME);
}

/** The format and bounds of the free choice of a time. */
export const timeBounds = (now: Time) => ({
  format: ALERT_TIME,
  min: now.format(ALERT_TIME),
  max: now.add(10, 'year').format(ALERT_TIME),
});
