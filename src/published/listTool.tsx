/*
 * Draws the footer of a paged list from its loading flag, its total and the rows held.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

/**
 * A total of 0 counts as unknown: 10 rows of 17 invite to pull for more, 10 rows of 0 read as the
 * end, and no rows of 0 give no text.
 */
function footerText(loadingMore: boolean, totalCount: number, length: number): string {
  if (length > 0 && loadingMore) return '正在加载更多数据...';
  if (totalCount && length < totalCount) return '上拉可加载更多数据...';
  return length > 0 ? '已经到头了~' : '';
}

export const listTool = {
  listFooterComponent(loadingMore: boolean, totalCount: number, list?: readonly unknown[]) {
    const text = footerText(loadingMore, totalCount, list?.length ?? 0);
    return text ? <Text style={styles.footer}>{text}</Text> : <View />;
  },
};

const styles = StyleSheet.create({
  footer: {
    marginTop: 10,
    marginBottom: 20,
    fontSize: 14,
    color: viewStyle.font.color.c999,
    textAlign: 'center',
  },
});
