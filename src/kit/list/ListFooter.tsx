import { TouchableOpacity } from '../../look/primitives';
import { ListFooterText } from './ListFooterText';
import { footerText, nextFailed, type FooterWords } from './listState';
import type { PagedList } from './PagedList';

export interface ListFooterProps<Row> {
  list: PagedList<Row>;
  /** A list's own words while the next page comes, and at the end. */
  words?: Partial<FooterWords>;
}

/** Tells below the rows whether there are more, and asks a failed page again. */
export function ListFooter<Row>({ list, words }: ListFooterProps<Row>) {
  const text = <ListFooterText>{footerText(list.state, list.totalCount, words)}</ListFooterText>;
  return nextFailed(list.state) ? (
    <TouchableOpacity accessibilityRole="button" onPress={list.onEndReached}>
      {text}
    </TouchableOpacity>
  ) : (
    text
  );
}
