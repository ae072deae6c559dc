import { useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { TopBar } from '../../kit/bars/TopBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { Icon } from '../../look/Icon';
import { searchTerm } from '../../kit/form/items/inputText';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { jsonTerms, useSearchHistory } from '../../kit/list/useSearchHistory';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryArticles } from './api';
import { ArticleCell } from './ArticleCell';
import type { ArticleRecord } from './records';

/** Finds articles by a word of their titles. */
export function ArticleSearch({ navigation }: ScreenProps<'ArticleSearch'>) {
  const [keyword, setKeyword] = useState('');
  const history = useSearchHistory('ArticleSearchHistory', jsonTerms);
  const pages = usePages(
    keyword ? { pageSize: 10, titleLike: keyword } : undefined,
    queryArticles,
    { quiet: true },
  );

  function open({ id, cateName }: ArticleRecord) {
    const params = { id, titleType: cateName ?? undefined };
    if (Platform.OS === 'ios') pageTool.navigate(navigation, 'ArticleDetailHTML', params);
    else pageTool.navigate(navigation, 'ArticleDetail', params);
    void history.save(keyword);
  }
  return (
    <View style={viewStyle.style.page}>
      <TopBar isWhite onBack={() => goBack(navigation)}>
        <SearchBar
          {...whiteSearchBar}
          autoFocus
          placeholder="请输入关键字"
          style={styles.field}
          textChangeCallback={(typed) => setKeyword(searchTerm(typed))}
          searchCallback={(term) => (term === keyword ? pages.refresh() : setKeyword(term))}
        />
      </TopBar>
      {keyword ? (
        <PagedRows
          line
          pages={pages}
          renderItem={(article) => <ArticleCell item={article} onClick={() => open(article)} />}
        />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          style={styles.panel}
        >
          <View style={styles.head}>
            <Text style={text.title}>搜索历史</Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="清除搜索历史"
              style={styles.clear}
              onPress={history.clear}
            >
              <Icon iconCode={glyphs.bin} style={styles.bin} />
            </TouchableOpacity>
          </View>
          <View style={styles.terms}>
            {history.terms.map((term) => (
              <TouchableOpacity
                key={term}
                accessibilityRole="button"
                style={styles.term}
                onPress={() => setKeyword(term)}
              >
                <Text numberOfLines={1} style={text.body}>
                  {term}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
        </ScrollView>
      )}
    </View>
  );
}

const { text, space, grey, radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  field: { flex: 1, paddingLeft: 0 },
  panel: { flex: 1, padding: space.edge, backgroundColor: background.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  clear: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  bin: { fontSize: 20, color: font.color.c999 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  term: {
    justifyContent: 'center',
    maxWidth: '100%',
    height: 35,
    paddingHorizontal: space.edge,
    borderWidth: 1,
    borderColor: grey.frame,
    borderRadius: radius.tag,
  },
});
