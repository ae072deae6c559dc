import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { WorkExperience } from '../../shared/worker/records';

export interface CareerDraft {
  /** "YYYY-MM", or empty. */
  start: string;
  /** The same, or any other text such as "至今". */
  end: string;
  description: string;
}

/** The first day of the month that the text begins with, in epoch milliseconds. */
export function monthOf(text: string): number | undefined {
  const [, year, month] = /^(\d{4})-(\d{1,2})(?!\d)/.exec(text) ?? [];
  return month ? dayjs(`${year}-${month}-1`).valueOf() : undefined;
}

/** A month as texts hold it; any other text stays as it is. */
export const toMonthText = (text: string): string =>
  timeTool.format(monthOf(text), 'YYYY-MM') || text;

/** A text that the user gave for the end goes before a month. A bare year may come as a number. */
function endText({ selfDefineTime, endTime }: WorkExperience, format: string): string {
  const words = String(selfDefineTime ?? '');
  return words.trim() ? words : timeTool.format(endTime, format);
}

export const draftOf = (entry: WorkExperience = {}): CareerDraft => ({
  start: timeTool.format(entry.startTime, 'YYYY-MM'),
  end: endText(entry, 'YYYY-MM'),
  description: entry.experienceDiscription ?? '',
});

function endOf(end: string): WorkExperience {
  const endTime = monthOf(end);
  return endTime === undefined ? { selfDefineTime: end } : { endTime, selfDefineTime: '' };
}

/** A description still tells of the same job while half of the shorter text stands in the longer one, by pairs of signs. */
function isSameJob(before: string, now: string): boolean {
  const [shorter, longer] = before.length < now.length ? [before, now] : [now, before];
  const pairs = Array.from({ length: shorter.length - 1 }, (_, at) => shorter.slice(at, at + 2));
  return 2 * pairs.filter((pair) => longer.includes(pair)).length >= pairs.length;
}

/** What was not touched stays as it came: it may name the day, or be in the user's own words. */
export function entryOf(
  { start, end, description }: CareerDraft,
  entry?: WorkExperience,
): WorkExperience {
  const held = entry && draftOf(entry);
  return {
    ...entry,
    ...(start !== held?.start && { startTime: monthOf(start) }),
    ...(end !== held?.end && endOf(end)),
    // The title of the former job, which the form does not show.
    ...(entry?.serviceName && !isSameJob(held!.description, description) && { serviceName: '' }),
    experienceDiscription: description,
  };
}

export function endsBeforeStart({ start, end }: Pick<CareerDraft, 'start' | 'end'>): boolean {
  const [from, to] = [monthOf(start), monthOf(end)];
  return from !== undefined && to !== undefined && to < from;
}

/** An entry as the wizard lists it. One without any end lasts until now. */
export function entryText(entry: WorkExperience): string {
  const format = 'YYYY年MM月';
  const end = endText(entry, format) || dayjs().format(format);
  return `${timeTool.format(entry.startTime, format)}-${end},${entry.experienceDiscription ?? ''}`;
}
