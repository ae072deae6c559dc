import type { Dayjs } from 'dayjs';
import { dayjs } from '../../../services/dates';

export type DateMode = 'date' | 'datetime' | 'time';

const fields = [
  { unit: 'year', within: undefined, label: '年' },
  { unit: 'month', within: 'year', label: '月' },
  { unit: 'date', within: 'month', label: '日' },
  { unit: 'hour', within: 'date', label: '时' },
  { unit: 'minute', within: 'hour', label: '分' },
] as const;

const fieldsOf = {
  date: fields.slice(0, 3),
  datetime: fields,
  time: fields.slice(3),
};

export interface DateBounds {
  min: Dayjs;
  max: Dayjs;
}

/** A text that is no date gives the stand-in. */
export function readDate(text: string | Date | null | undefined, standIn: Dayjs): Dayjs {
  const date = dayjs(text || undefined);
  return text && date.isValid() ? date : standIn;
}

export function keepWithin(date: Dayjs, { min, max }: DateBounds): Dayjs {
  if (date.isBefore(min)) return min;
  return date.isAfter(max) ? max : date;
}

type DateUnit = (typeof fields)[number]['unit'];

/** Sets one part of a date; a month too short for the day takes its last one. */
export const turnDate = (date: Dayjs, unit: DateUnit, value: number): Dayjs =>
  date.set(unit, unit === 'date' ? Math.min(value, date.daysInMonth()) : value);

/** The wheels of a mode, each with the values that the bounds leave to it at this moment. */
export function dateColumns(mode: DateMode, date: Dayjs, { min, max }: DateBounds) {
  // Other modules may ask for one that there is not.
  return (fieldsOf[mode] ?? fieldsOf.date).map(({ unit, within, label }) => {
    const start = within && date.startOf(within);
    const end = within && date.endOf(within);
    const first = (start?.isAfter(min) ? start : min).get(unit);
    const last = (end?.isBefore(max) ? end : max).get(unit);
    const shift = unit === 'month' ? 1 : 0;
    return {
      unit,
      first,
      row: date.get(unit) - first,
      labels: Array.from(
        { length: last - first + 1 },
        (_, index) => `${first + index + shift}${label}`,
      ),
    };
  });
}
