import { dayjs } from '../../src/services/values/dates';
import { DAY, dayAt } from './sample';

/** What visitors do on the pages that the company shares. */

const RESUME = 1;
const MICROSITE = 2;
const ARTICLE = 3;
const ACTIVITY = 4;

/** Counted from a fixed day, so that a day has the same visits at every start. */
const numberOf = (time: number) => Math.round(time / DAY);

const visitsOn = (day: number) => ({
  callPhoneCount: 2 + ((day * 7) % 4),
  feedbackCount: (day * 5) % 3,
  browseCount: 38 + ((day * 13) % 21),
});

type Visits = ReturnType<typeof visitsOn>;

/** The noons of the days of a period, newest first; none is still to come. */
function daysBetween(start: number, end: number): number[] {
  const days: number[] = [];
  const last = Math.min(end, Date.now());
  for (let back = 0; ; back += 1) {
    const midnight = dayAt(-back, '00:00');
    if (midnight + DAY <= start || back > 4000) return days;
    if (midnight <= last) days.push(dayAt(-back, '12:00'));
  }
}

export function visitsSince(start: number): Visits {
  const visits = daysBetween(start, Date.now()).map((noon) => visitsOn(numberOf(noon)));
  const sum = (name: keyof Visits) => visits.reduce((total, visit) => total + visit[name], 0);
  return {
    callPhoneCount: sum('callPhoneCount'),
    feedbackCount: sum('feedbackCount'),
    browseCount: sum('browseCount'),
  };
}

/** A day's visits by the kind of page: most look at résumés. */
function visitsOf(module: number, noon: number) {
  const { callPhoneCount, feedbackCount, browseCount } = visitsOn(numberOf(noon));
  const partOf = (count: number) => {
    const [site, article] = [Math.floor(count * 0.3), Math.floor(count * 0.25)];
    return { [RESUME]: count - site - article, [MICROSITE]: site, [ARTICLE]: article }[module] ?? 0;
  };
  return {
    module,
    callPhoneCount: partOf(callPhoneCount),
    feedbackCount: partOf(feedbackCount),
    browseCount: partOf(browseCount),
  };
}

export const visitDays = (start: number, end: number) =>
  daysBetween(start, end).map((noon) => ({
    operateTime: noon,
    operateCountList: [RESUME, MICROSITE, ARTICLE].map((module) => visitsOf(module, noon)),
  }));

/** A month's days for one kind of page, by what was done: 1 looked at, 2 called, 4 service clicked, 5 bought. */
export function operationDays(module: number, year: number, month: number) {
  const first = dayjs(`${year}-${month}-1`);
  return daysBetween(first.valueOf(), first.endOf('month').valueOf()).map((noon) => {
    const { browseCount, callPhoneCount } = visitsOf(module, noon);
    const day = numberOf(noon);
    return {
      date: noon,
      numMap:
        module === ACTIVITY
          ? { 1: 6 + (day % 9), 5: day % 3 }
          : { 1: browseCount, 2: callPhoneCount, 4: (day * 3) % 8 },
    };
  });
}
