import type { ViewToken } from 'react-native';
import { useLatest } from '../useLatest';
import type { ListedPages } from './usePages';

/** Rows that a window shows at most below a heading. */
const BELOW_HEADING = 10;

/**
 * Tells the pages which of their rows are in sight: what a list takes as `onViewableItemsChanged`.
 * Under fixed headings that ends with the rows of one section, since the toolkit takes the next
 * heading to lie at the top of the list. The first rows of the `sections` after it then count as seen.
 */
export const useRowsInSight = <Row>(
  { see }: ListedPages<Row>,
  sections: readonly { data: readonly Row[] }[] = [],
) =>
  useLatest(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => {
    // Headings have no index.
    const seen = viewableItems.flatMap(({ item, index }) => (index === null ? [] : [item]));
    const last = sections.findIndex(({ data }) => seen.length && data.at(-1) === seen.at(-1));
    const after = last < 0 ? [] : sections.slice(last + 1).flatMap(({ data }) => data);
    see?.([...seen, ...after.slice(0, BELOW_HEADING)]);
  });
