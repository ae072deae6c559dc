import dayjs, { type ConfigType, type PluginFunc } from 'dayjs';
import isToday from 'dayjs/plugin/isToday';
import isYesterday from 'dayjs/plugin/isYesterday';
import { backEndClock } from './backEndClock';

/** Eight digits are a date without dashes, fourteen one with its time of day. */
const EPOCH_TEXT = /^(-\d{8,13}|\d{9,13})$/;

type Parse = (config: { date: ConfigType }) => void;

/** The back end also sends its times, epoch milliseconds, as texts: the library would read dates in them. */
const epochTexts: PluginFunc = (_, { prototype }) => {
  const proto = prototype as unknown as { parse: Parse };
  const { parse } = proto;
  proto.parse = function (config) {
    const { date } = config;
    const isEpoch = typeof date === 'string' && EPOCH_TEXT.test(date);
    parse.call(this, isEpoch ? { ...config, date: Number(date) } : config);
  };
};

dayjs.extend(isToday);
dayjs.extend(isYesterday);
dayjs.extend(backEndClock);
dayjs.extend(epochTexts);

/**
 * The date library, by the back end's clock: days are the company's days, also on a phone that is
 * set to another zone. Texts of epoch milliseconds are read as such.
 */
export { dayjs };

/** The Monday with which the week of that day begins. */
export const mondayOf = (day: dayjs.Dayjs) => day.subtract((day.day() + 6) % 7, 'day');

/** How many days a time lies ahead of today by the calendar, where a day begins with its midnight. */
export const daysAhead = (time: dayjs.ConfigType): number =>
  dayjs(time).startOf('day').diff(dayjs().startOf('day'), 'day');

/** The last day that date choosers offer: some twenty years ahead, and never before this one. */
export function lastDay(least = '2030-12-31'): string {
  const ahead = `${dayjs().year() + 20}-12-31`;
  return ahead > least ? ahead : least;
}

/**
 * A time of day on a chosen day, in epoch milliseconds. A day that nobody changed keeps the time
 * that it came with.
 */
export function timeOn(day: string, time = '00:00:00', came?: dayjs.ConfigType): number {
  const isUnchanged = !!came && dayjs(came).format('YYYY-MM-DD') === day;
  return dayjs(isUnchanged ? came : `${day} ${time}`).valueOf();
}
