import type { SmsReceiver, SmsType } from './routes';
import { shortened } from '../../services/graphemes';
import { isSame } from '../../services/isSame';
import { sortBy } from '../../services/request/page';
import { queryReceivers } from './api';

/** Letters of one message, the shop's name and its brackets included. */
const LETTERS = 67;
const BRACKETS = 2;

/** How many messages a text takes for each receiver. */
export const messagesOf = (text: string, shopName = ''): number =>
  text ? Math.ceil((text.length + shopName.length + BRACKETS) / LETTERS) : 0;

/** Whom a whole range reaches, less those who were taken out. */
export interface RangeSummary {
  firstName?: string;
  totalCount?: number;
  /** Those who were taken out, and would get it otherwise. */
  excluded?: SmsReceiver[];
}

/** A page of the search for those who were taken out. */
const MANY = 200;

/** Reads whom a range reaches by now: people join and leave it. */
export async function summarize(type: number, excluded: SmsReceiver[]): Promise<RangeSummary> {
  const inRange = new Set<SmsReceiver>();
  let first: SmsReceiver | undefined;
  let [total, seen, isEnd] = [0, 0, false];
  for (let pageNum = 0; !isEnd && (!first || inRange.size < excluded.length); pageNum++) {
    const search = excluded.length ? { pageSize: MANY, sortInfos: sortBy('addTime') } : {};
    const page = await queryReceivers({ type, pageNum, ...search });
    const rows = page?.dataList ?? [];
    for (const row of rows) {
      const own = excluded.find(({ receiver }) => isSame(receiver, row.receiver));
      if (own) inRange.add(own);
      else first ??= row;
    }
    seen += rows.length;
    total = Number(page?.totalCount ?? seen);
    isEnd = !rows.length || seen >= total;
  }
  if (!first) return { excluded: [...inRange] };
  const totalCount = total - inRange.size;
  return { firstName: first.name || '--', totalCount, excluded: [...inRange] };
}

export const receiversOf = (type: SmsType, summary: RangeSummary, chosen: SmsReceiver[]): number =>
  type.all ? (summary.totalCount ?? 0) : chosen.length;

const LONGEST = 8;

/** Leaves room for the number of people. */
const short = (name: string) => shortened(name, LONGEST, '…');

/** "王先生, 等47人"; nothing while nobody is chosen. */
export function receiverText(
  type: SmsType,
  summary: RangeSummary,
  chosen: SmsReceiver[],
): string | undefined {
  if (type.all) {
    return summary.firstName
      ? `${short(summary.firstName)}, 等${summary.totalCount ?? 0}人`
      : undefined;
  }
  return chosen.length ? `${short(chosen[0]!.name || '--')}，等${chosen.length}人` : undefined;
}
