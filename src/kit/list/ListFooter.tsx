import { TouchableOpacity } from '../../look/primitives';
import { ListFooterText } from './ListFooterText';
import type { ListedPages } from './usePages';

/** A list's own words while the next page comes, and at the end. */
export interface FooterWords {
  loading?: string;
  /** Before the next page is asked. */
  more?: string;
  end?: string;
}

type Told = Pick<ListedPages<unknown>, 'rows' | 'state' | 'totalCount'>;

function footerText(
  { rows, state, totalCount = Infinity }: Told,
  {
    loading = '正在加载更多数据...',
    more = '上拉可加载更多数据...',
    end = '已经到头了~',
  }: FooterWords = {},
): string {
  if (!rows.length) return '';
  if (state === 'next') return loading;
  if (state === 'nextFailed') return '加载失败，点击重试';
  return state === 'idle' || (state === 'first' && rows.length < totalCount) ? more : end;
}

interface ListFooterProps {
  pages: Told & Pick<ListedPages<unknown>, 'loadMore'>;
  words?: FooterWords;
}

/** Tells below the rows whether there are more, and asks a failed page again. */
export function ListFooter({ pages, words }: ListFooterProps) {
  const text = <ListFooterText>{footerText(pages, words)}</ListFooterText>;
  return pages.state === 'nextFailed' ? (
    <TouchableOpacity accessibilityRole="button" onPress={pages.loadMore}>
      {text}
    </TouchableOpacity>
  ) : (
    text
  );
}
