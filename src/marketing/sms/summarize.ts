/*
 * Walks the pages of a search to tell whom a range still reaches once the excluded are left out.
 * It gathers those of the excluded who turn up, keeps the first other receiver for the name, and
 * takes their number from the total.
 */
import { isSame } from '../../services/values/isSame';
import { sortBy } from '../../services/request/page';
import { queryReceivers } from './api';
import type { RangeSummary } from './campaign';
import type { SmsReceiver } from './routes';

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
    total = Number(page?.totalCount) || seen;
    isEnd = !rows.length || seen >= total;
  }
  if (!first) return { excluded: [...inRange] };
  // Only the excluded found in the range count: 50 in the range and 3 excluded, of whom 2 turn up,
  // leave 48.
  const totalCount = total - inRange.size;
  return { firstName: first.name || '--', totalCount, excluded: [...inRange] };
}
