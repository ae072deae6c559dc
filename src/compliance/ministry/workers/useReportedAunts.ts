import { whenShown, type Navigation } from '../../../services/navigation/navigation';
import type { Page } from '../../../services/request/page';
import { isMobile } from '../../../services/values/checks';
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
 * filter by it: its pages are gone through until one holds a match. So a page of
 * the list stands for several of them, and is asked again from where it began.
 */
export function useReportedAunts(navigation: Navigation, wanted: { text: string; state?: number }) {
  /** The back end's page with which each page of the list begins. */
  const walk = useRef({ question: '', starts: [0] });
  // Nobody waits any more: do not go through the rest.
  useEffect(() => () => void (walk.current = { question: '', starts: [0] }), []);

  async function ask({ state, pageNum, ...query }: Query) {
    const question = JSON.stringify([state, query]);
    // What still goes through the pages for an older question ends here.
    if (question !== walk.current.question) walk.current = { question, starts: [0] };
    if (state === ALL_STATES) return queryReportedAunts({ ...query, pageNum });
    const own = walk.current;
    const { starts } = own;
    let next = starts[pageNum] ?? 0;
    const known = starts[pageNum + 1] ?? 0;
    const rows: ReportedAunt[] = [];
    let hasMore = true;
    while (hasMore && (!rows.length || next < known) && own === walk.current) {
      const answer: Page<ReportedAunt> = await queryReportedAunts({ ...query, pageNum: next });
      next++;
      const found = answer?.dataList ?? [];
      rows.push(...found.filter((aunt) => syncStateOf(aunt) === state));
      hasMore = found.length > 0 && next * PAGE_SIZE < (Number(answer?.totalCount) || Infinity);
      // Nobody waits for the next page while another screen covers the list.
      await new Promise<void>((resolve) => whenShown(navigation, resolve));
    }
    starts[pageNum + 1] = next;
    // The back end's total counts other states too.
    return { dataList: rows };
  }

  const { text, state = ALL_STATES } = wanted;
  return usePages<ReportedAunt, Query>({ pageSize: PAGE_SIZE, ...searchOf(text), state }, ask, {
    choice: wanted,
  });
}
