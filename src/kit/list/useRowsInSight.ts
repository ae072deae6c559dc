import type { ViewToken } from 'react-native';
import { useLatest } from '../useLatest';
import type { ListedPages } from './usePages';

/** Tells the pages which of their rows are in sight: what a list takes as `onViewableItemsChanged`. */
export const useRowsInSight = <Row>({ see }: ListedPages<Row>) =>
  useLatest(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) =>
    // Headings have no index.
    see?.(viewableItems.flatMap(({ item, index }) => (index === null ? [] : [item]))),
  );
