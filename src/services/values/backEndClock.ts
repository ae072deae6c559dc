import type { ConfigType, PluginFunc } from 'dayjs';

const HOUR = 3_600_000;
const OFFSET = 8 * HOUR;

/** The summers whose clocks went an hour ahead: birthdays fall into them. In UTC, to the hour. */
const summers = [
  ['1940-05-31T16', '1940-10-12T15'],
  ['1941-03-14T16', '1941-11-01T15'],
  ['1942-01-30T16', '1945-09-01T15'],
  ['1946-05-14T16', '1946-09-30T15'],
  ['1947-04-14T16', '1947-10-31T15'],
  ['1948-04-30T16', '1948-09-30T15'],
  ['1949-04-30T16', '1949-05-27T15'],
  ['1986-05-03T18', '1986-09-13T17'],
  ['1987-04-11T18', '1987-09-12T17'],
  ['1988-04-16T18', '1988-09-10T17'],
  ['1989-04-15T18', '1989-09-16T17'],
  ['1990-04-14T18', '1990-09-15T17'],
  ['1991-04-13T18', '1991-09-14T17'],
].map(([start, end]) => [Date.parse(`${start}:00Z`), Date.parse(`${end}:00Z`)] as const);
const LAST_SUMMER = summers.at(-1)![1];

const isSummer = (time: number) =>
  time < LAST_SUMMER && summers.some(([start, end]) => start <= time && time < end);
const toClock = (time: number) => time + OFFSET + (isSummer(time) ? HOUR : 0);
const fromClock = (clock: number) => clock - OFFSET - (isSummer(clock - OFFSET - HOUR) ? HOUR : 0);

/** What the library's types leave out. */
interface Internals {
  /** What the clock shows, as if it were UTC. */
  $d: Date;
  $u: boolean;
  $y: number;
  $M: number;
  $D: number;
  $W: number;
  $H: number;
  $m: number;
  $s: number;
  $ms: number;
  parse(config: { date: ConfigType; utc?: boolean }): void;
  init(): void;
  valueOf(): number;
  toDate(type?: 's'): Date;
  utcOffset(): number;
  toISOString(): string;
  toString(): string;
}

const ZONED = /(Z|[+-]\d\d:?\d\d)$/i;
/** A date text without a zone is what the clock shows. */
const isClockText = (date: ConfigType) => typeof date === 'string' && !ZONED.test(date);

/**
 * The library reads, counts and writes by the back end's clock, whatever the phone is set to. It
 * does so by its arithmetic of UTC, which it asks for with `utc` when one date comes from another.
 */
export const backEndClock: PluginFunc = (_, { prototype }) => {
  const proto = prototype as unknown as Internals;
  const { parse } = proto;
  Object.assign(proto, {
    parse(config) {
      this.$u = true;
      parse.call(this, { ...config, utc: true });
      if (config.utc || isClockText(config.date)) return;
      this.$d = new Date(toClock(this.$d.getTime()));
      this.init();
    },
    init() {
      const { $d } = this;
      this.$y = $d.getUTCFullYear();
      this.$M = $d.getUTCMonth();
      this.$D = $d.getUTCDate();
      this.$W = $d.getUTCDay();
      this.$H = $d.getUTCHours();
      this.$m = $d.getUTCMinutes();
      this.$s = $d.getUTCSeconds();
      this.$ms = $d.getUTCMilliseconds();
    },
    valueOf() {
      return fromClock(this.$d.getTime());
    },
    toDate(type) {
      return new Date(type === 's' ? this.$d : this.valueOf());
    },
    utcOffset() {
      return (this.$d.getTime() - this.valueOf()) / 60_000;
    },
    toISOString() {
      return this.toDate().toISOString();
    },
    toString() {
      return this.toDate().toUTCString();
    },
  } satisfies Partial<Internals> & ThisType<Internals>);
};
