import { TouchableOpacity } from '../primitives';
import { ListFooterText } from './ListFooterText';
import { footerText, nextFailed } from './listState';
import type { PagedList } from './PagedList';

/** Tells below the rows whether there are more, and asks a failed page again. */
export function ListFooter<Row>({ list }: { list: PagedList<Row> }) {
  const text = <ListFooterText>{footerText(list.state, list.totalCount)}</ListFooterText>;
  return nextFailed(list.state) ? (
    <TouchableOpacity accessibilityRole="button" onPress={list.onEndReached}>
      {text}
    </TouchableOpacity>
  ) : (
    text
  );
}
