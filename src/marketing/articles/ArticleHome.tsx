/*
 * Lists the articles by tab, with advertising and a featured article above them. The chosen tab is
 * the central state: it shapes the query given to `usePages`, which picks one of three requests,
 * and it decides whether the featured card shows. Articles open in the detail screen, whereas the
 * header leads to the search and to writing. An id in the route opens that article as well.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipsRow } from '../../kit/form/rows';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { usePages } from '../../kit/list/usePages';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isEmpty } from '../../services/values/checks';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy } from '../../services/request/page';
import type { Id } from '../../services/request/sent';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import {
  queryArticles,
  queryCategories,
  queryCollected,
  queryFeatured,
  queryOwnArticles,
  type ArticleQuery,
} from './api';
import { ArticleCell } from './ArticleCell';
import { FeaturedArticleCard } from './FeaturedArticleCard';
import type { ArticleRecord } from './records';
import { writeArticle } from './writeArticle';

// No category bears these ids.
const ALL = { id: 0, name: '全部' };
/**
 * These two tabs are lists of their own, not categories. Their ids serve only to tell the tabs
 * apart and are not sent as a category.
 */
const COLLECTED = { id: 10000, name: '我的收藏' };
const OWN = { id: 10001, name: '我的文章' };

/** Articles to be shared with customers. */
export function ArticleHome({ navigation, route }: ScreenProps<'article'>) {
  const categories = useLoad(queryCategories, [], { quiet: true });
  const featured = useLoad(queryFeatured, [], { quiet: true });
  const [tab, setTab] = useState<Id>(ALL.id);
  // The fixed tabs are there even while the categories are loading or have failed.
  const tabs = [ALL, ...(categories.value ?? []), COLLECTED, OWN];
  // An id may also be text, so it is made a number before it is compared with the fixed ones.
  const isCategory = ![ALL.id, COLLECTED.id, OWN.id].includes(Number(tab));

  // A category 7 gives `cate` 7 and no `list`; 全部 gives neither; 我的收藏 gives `list` 10000 without a
  // category. `list` is taken out of the query before the request, so the backend does not receive
  // it.
  const pages = usePages(
    {
      pageSize: 10,
      cate: isCategory ? tab : undefined,
      sortInfos: sortBy('updateTime'),
      // Tells the tabs apart that ask without a category.
      ...(!isCategory && tab !== ALL.id && { list: tab }),
    },
    ({ list, ...query }: ArticleQuery & { list?: number | string }) => {
      // Only the two special lists have requests of their own. 全部 and the categories share
      // `queryArticles` and differ in `cate`.
      if (list === COLLECTED.id) return queryCollected(query);
      return list === OWN.id ? queryOwnArticles(query) : queryArticles(query);
    },
    { quiet: true, onlyAfterChange: true },
  );

  const { id } = route.params;
  // When the screen opens with an id, it leads straight on to that article. The braces keep the
  // result of `navigate` from being returned, as React would take a returned value for the
  // effect's cleanup.
  const openFirst = useLatest(() => {
    if (!isEmpty(id)) pageTool.navigate(navigation, 'ArticleDetail', { id: id! });
  });
  useEffect(openFirst, [openFirst]);
  useTimeOnScreen('articlePromotionHome', (seconds) => ({ duration: Math.floor(seconds) }));

  const search = useLatest(() => {
    pageTool.navigate(navigation, 'ArticleSearch');
    umeng.onEventWithMap('articleSearchClick', {});
  });
  // The buttons are set before the first paint, so the header does not appear without them. The
  // effect runs again only for another `navigation` or `search`.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <View style={styles.buttons}>
            <HeaderButton label="搜索" glyph={glyphs.search} onPress={search} />
            <HeaderButton
              label="写文章"
              glyph={glyphs.plus}
              onPress={() => writeArticle(navigation)}
            />
          </View>
        ),
      }),
    [navigation, search],
  );

  // Records may hold null where the route expects a missing value, hence the `??`. The category's
  // name travels along as `titleType`, which the detail screen reports with the time spent there.
  const open = ({ id: articleId, title, cateName }: ArticleRecord) =>
    pageTool.navigate(navigation, 'ArticleDetail', {
      id: articleId,
      title: title ?? undefined,
      titleType: cateName ?? undefined,
    });
  // The featured card shows only under 全部 and only if the loaded article has an id, so an empty
  // answer leaves no blank card. It passes no title, and the detail screen then uses its own
  // default.
  return (
    <PagedSectionList
      pages={pages}
      onRefresh={() => {
        pages.refresh();
        loadMissing(categories, featured);
      }}
      line
      header={
        <>
          <Advertising type={AdvertisingTypeEnum.article} navigation={navigation} />
          {tab === ALL.id && !!featured.value?.id && (
            <FeaturedArticleCard
              item={featured.value!}
              onClick={() =>
                pageTool.navigate(navigation, 'ArticleDetail', {
                  id: featured.value!.id,
                  titleType: featured.value!.cateName ?? undefined,
                })
              }
            />
          )}
        </>
      }
      bar={
        <View style={styles.tabs}>
          <ChipsRow
            options={tabs.map(({ id: value, name }) => ({ text: name ?? '', value }))}
            value={tab}
            hasTick={false}
            onChange={(chosen) => {
              setTab(chosen);
              // The event carries the tab's name rather than its id. The search runs over the same
              // `tabs` that the chips were made from.
              const type = tabs.find((each) => each.id === chosen)?.name;
              umeng.onEventWithMap('articleTypeCilck', { type });
            }}
          />
        </View>
      }
      renderItem={(article) => <ArticleCell item={article} onClick={() => open(article)} />}
    />
  );
}

interface HeaderButtonProps {
  label: string;
  glyph: (typeof glyphs)[keyof typeof glyphs];
  onPress: () => void;
}

/**
 * The button shows a glyph without words, so the label is what a screen reader has to read out.
 */
const HeaderButton = ({ label, glyph, onPress }: HeaderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.button}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={styles.glyph} />
  </TouchableOpacity>
);

/**
 * Set when the module loads, so the components above find their styles by the time they are drawn.
 */
const { font, background } = viewStyle;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', paddingRight: 4 },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontSize: 20, color: font.color.c333 },
  tabs: { backgroundColor: background.white },
});
