import { dayjs, mondayOf } from '../../src/services/values/dates';

/** Small helpers for sample data that is the same at every start. */

export const HOUR = 3600_000;
export const DAY = 24 * HOUR;

/** Epoch milliseconds of a time of day, so many days from today. Asked for thousands of rows. */
export const dayAt = (days: number, time = '10:00'): number =>
  Date.parse(`${dayText(days)}T${time.padStart(5, '0')}+08:00`);

/** A time of a day that lies so many days back; what is still to come today was yesterday. */
export function pastTime(days: number, time: string): number {
  const then = dayAt(-days, time);
  return then > Date.now() ? dayAt(-days - 1, time) : then;
}

/** The Monday of this week, or of an earlier one. */
export const weeksAgo = (weeks: number): number =>
  mondayOf(dayjs()).startOf('day').subtract(weeks, 'week').valueOf();

/** The first day of this month, or of an earlier one. */
export const monthsAgo = (months: number): number =>
  dayjs().startOf('month').subtract(months, 'month').valueOf();

/** The day as "YYYY-MM-DD". */
export const dayText = (days: number): string =>
  new Date(Date.now() + 8 * HOUR + days * DAY).toISOString().slice(0, 10);

export const pick = <T>(list: readonly T[], index: number): T =>
  list[((index % list.length) + list.length) % list.length]!;

/** So many entries of the list, from the index on and around its end. */
export const pickSome = <T>(list: readonly T[], index: number, count: number): T[] =>
  Array.from({ length: Math.min(count, list.length) }, (_, step) => pick(list, index + step));

/** Numbers without a pattern for the eye, the same for a seed at every start. */
export function lots(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let lot = Math.imul(state ^ (state >>> 15), 1 | state);
    lot ^= lot + Math.imul(lot ^ (lot >>> 7), 61 | lot);
    return (lot ^ (lot >>> 14)) >>> 0;
  };
}

/** The sample rows that others speak of: all of them are there from the start. */
export type Named<T> = [T, T, T, T, T, T];

export const surnames = (
  '王 李 张 刘 陈 杨 赵 黄 周 吴 徐 孙 胡 朱 高 林 何 郭 马 罗 梁 宋 郑 谢 韩 唐 冯 于 董 程 ' +
  '曹 袁 邓 许 傅 沈 曾 彭 吕 苏 卢 蒋 蔡 贾 丁 魏 薛 叶 余 潘 杜 戴 夏'
).split(' ');

/**
 * Address of a sample picture. The host part is filled in when an answer goes
 * out, because each caller reaches the hosts under its own address.
 */
export const samplePicture = (name: string) => `sim://picture/sample/${name}`;
