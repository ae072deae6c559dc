import { whenShown, type Navigation } from '../../../services/navigation';
import type { Page } from '../../../services/request/page';
import { isMobile } from '../../../services/checks';
import { useEffect, useRef } from 'react';
import { usePages } from '../../../kit/list/usePages';
import { queryReportedAunts } from '../api';
import type { ReportedAunt } from '../records';
import { ALL_STATES, syncStateOf } from './syncTexts';

const PAGE_SIZE = 10;

interface Query {
  pageNum: number;
  pageSize: number;
  phone?: string;
  nameLike?: string;
  state: number;
}

/** A whole phone number is looked for as one, anything else among the names. */
export function searchOf(text: string): { phone: string } | { nameLike: string } {
  const wanted = text.trim();
  return isMobile(wanted) ? { phone: wanted } : { nameLike: wanted };
}

/**
 * The company's workers with the state of their reports. The back end does not
 * filter by it: its pages are gone through until one holds a match, and are
 * counted apart from those of the list.
 */
export function useReportedAunts(navigation: Navigation, text: string, state: number) {
  const place = useRef({ next: 0 });
  // Nobody waits any more: do not go through the rest.
  useEffect(() => () => void (place.current = { next: 0 }), []);

  async function ask({ state: wanted, pageNum, ...query }: Query) {
    // What still goes through the pages for an older question ends here.
    if (pageNum === 0) place.current = { next: 0 };
    if (wanted === ALL_STATES) return queryReportedAunts({ ...query, pageNum });
    const own = place.current;
    let rows: ReportedAunt[] = [];
    let hasMore = true;
    while (!rows.length && hasMore && own === place.current) {
      const answer: Page<ReportedAunt> = await queryReportedAunts({
        ...query,
        pageNum: own.next,
      });
      own.next++;
      const found = answer?.dataList ?? [];
      rows = found.filter((aunt) => syncStateOf(aunt) === wanted);
      hasMore = found.length > 0 && own.next * PAGE_SIZE < (answer?.totalCount ?? Infinity);
      // Nobody waits for the next page while another screen covers the list.
      await new Promise<void>((resolve) => whenShown(navigation, resolve));
    }
    // The back end's total counts other states too.
    return { dataList: rows };
  }

  return usePages<ReportedAunt, Query>({ pageSize: PAGE_SIZE, ...searchOf(text), state }, ask, {
    // The ministry's platform works on the reports meanwhile.
    atFocus: true,
  });
}
