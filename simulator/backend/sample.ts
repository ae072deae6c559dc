/** Small helpers for sample data that is the same at every start. */

export const HOUR = 3600_000;
export const DAY = 24 * HOUR;

/** Epoch milliseconds of a time of day, so many days from today. */
export function dayAt(days: number, time = '10:00'): number {
  const [hour, minute] = time.split(':').map(Number);
  const date = new Date();
  date.setHours(hour!, minute!, 0, 0);
  return date.setDate(date.getDate() + days);
}

/** The day as "YYYY-MM-DD". */
export function dayText(days: number): string {
  const date = new Date(dayAt(days));
  const two = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

export const pick = <T>(list: readonly T[], index: number): T =>
  list[((index % list.length) + list.length) % list.length]!;

/** So many entries of the list, from the index on and around its end. */
export const pickSome = <T>(list: readonly T[], index: number, count: number): T[] =>
  Array.from({ length: Math.min(count, list.length) }, (_, step) => pick(list, index + step));

/**
 * Address of a sample picture. The host part is filled in when an answer goes
 * out, because each caller reaches the hosts under its own address.
 */
export const samplePicture = (name: string) => `sim://picture/sample/${name}`;
