import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PublicChooseBtn, type CheckedStyle } from '../kit/buttons/PublicChooseBtn';
import { Grid } from '../kit/Grid';
import { usePages } from '../kit/list/usePages';
import { loadMissing, useLoad } from '../kit/loading/useLoad';
import { useOneOf } from '../kit/useOneOf';
import { viewStyle } from '../look/viewStyle';
import { sortBy } from '../services/request/page';
import { queryCategories, queryCourses } from './api';
import type { CourseCategory } from './records';

interface CatalogueOptions {
  /** The kind of course. */
  type: number;
  /** The kind of category, where it is not that of the students' courses. */
  cateType?: number;
  onChoose?: (category: CourseCategory) => void;
  checkedStyle?: CheckedStyle;
}

/**
 * Courses of one category at a time, with the bar that chooses it. All are shown
 * until the categories have come, and when there are none.
 */
export function useCatalogue({ type, cateType, onChoose, checkedStyle }: CatalogueOptions) {
  const known = useLoad(queryCategories, [cateType], { quiet: true });
  const categories = known.value ?? [];
  const [category, setCategory] = useOneOf(categories);
  const pages = usePages(
    { type, cateId: category?.id, sortInfos: sortBy('rank', 'asc') },
    queryCourses,
    { quiet: true },
  );

  const choose = (next: CourseCategory) => {
    if (next.id === category?.id) pages.refresh();
    else setCategory(next.id);
    onChoose?.(next);
  };
  const isNarrow = useWindowDimensions().width < 360;
  const hasLongNames = categories.some(({ name }) => (name?.length ?? 0) > 4);
  const bar = categories.length ? (
    <View style={styles.bar}>
      <Grid columns={isNarrow && hasLongNames ? 4 : 5} gap={viewStyle.space.gap}>
        {categories.map((each) => (
          <PublicChooseBtn
            key={each.id}
            title={each.name}
            fontSize={isNarrow ? 11 : 12}
            checked={each.id === category?.id}
            checkedStyle={checkedStyle}
            click={() => choose(each)}
            style={styles.chip}
          />
        ))}
      </Grid>
    </View>
  ) : undefined;
  const refresh = () => {
    loadMissing(known);
    pages.refresh();
  };
  return {
    category,
    pages,
    /** For the `PagedSectionList` that shows them. */
    list: { pages, bar, onRefresh: refresh, emptyText: '暂无数据' },
  };
}

const styles = StyleSheet.create({
  bar: { padding: viewStyle.space.edge, backgroundColor: viewStyle.background.white },
  // Four characters of five chips fit on the narrowest phones.
  chip: { height: 30, paddingHorizontal: 0 },
});
