import { memo, useImperativeHandle, type Ref } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { listBehaviour } from './listBehaviour';
import { useSearchHistory, type HistoryKey } from './useSearchHistory';

export interface SearchHistoryHandle {
  /** Adds a term that is not held yet. */
  saveHistory(term: string): void;
}

interface SearchHistoryListProps {
  ref?: Ref<SearchHistoryHandle>;
  /** Where the device keeps the terms. */
  cacheType: HistoryKey;
  /** A term was tapped. */
  callback: (term: string) => void;
}

/**
 * What was searched before on this phone: in time hundreds of terms, which are
 * not drawn again for each typed letter while `callback` stays the same.
 */
export const SearchHistoryList = memo(function SearchHistoryList({
  ref,
  cacheType,
  callback,
}: SearchHistoryListProps) {
  const { terms, save, clear } = useSearchHistory(cacheType);
  useImperativeHandle(ref, () => ({ saveHistory: (term) => void save(term) }));

  return (
    <FlatList
      data={terms}
      renderItem={({ item: term }) => (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.row}
          onPress={() => callback(term)}
        >
          <Text numberOfLines={1} style={viewStyle.text.body}>
            {term}
          </Text>
        </TouchableOpacity>
      )}
      ListHeaderComponent={
        <Text style={[viewStyle.text.hint, styles.caption]}>
          {terms.length ? '历史搜索' : '暂无历史搜索'}
        </Text>
      }
      ListFooterComponent={
        terms.length > 0 ? (
          <TouchableOpacity accessibilityRole="button" style={styles.clear} onPress={clear}>
            <Icon iconCode={glyphs.bin} style={styles.bin} />
            <Text style={styles.clearText}>清除历史记录</Text>
          </TouchableOpacity>
        ) : null
      }
      {...listBehaviour}
      // Terms are drawn quickly, and seldom scrolled far.
      windowSize={5}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

const { space, height, grey } = viewStyle;
const { c999, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: white },
  content: { paddingBottom: 16 + viewStyle.bottomSafeHeight },
  caption: { paddingTop: space.block, paddingBottom: space.line, paddingHorizontal: space.edge },
  row: {
    height: height.listRow,
    justifyContent: 'center',
    marginLeft: space.edge,
    paddingRight: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  clear: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 52,
    marginTop: 4,
  },
  bin: { fontSize: 18, color: c999 },
  clearText: { fontSize: 14, color: c999 },
});
