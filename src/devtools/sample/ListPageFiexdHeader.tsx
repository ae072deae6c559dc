/*
 * Shows courses in a paged list under a bar of category buttons, both fed by one useCourses call.
 * Tapping a button stores its id as the choice, and this changes the query of the pages. Before a
 * choice, the first category is the one shown as checked.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PublicChooseBtn } from '../../kit/buttons/PublicChooseBtn';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { viewStyle } from '../../look/viewStyle';
import { drawCourse, useCourses } from './useCourses';

/** A list below categories that stay at the top. */
export function ListPageFiexdHeader() {
  const { categories, category, choose, pages } = useCourses();
  // Five buttons share a row. At a window width of 375 this is (375 - 24 - 40) / 5 - 0.1 = 62.1;
  // the small deduction keeps rounding from pushing the fifth button onto the next row.
  const width = (useWindowDimensions().width - 2 * EDGE - 4 * GAP) / 5 - 0.1;
  return (
    <View style={viewStyle.style.page}>
      <PagedSectionList
        pages={pages}
        renderItem={drawCourse}
        emptyText="暂无数据"
        bar={
          <View style={styles.categories}>
            {categories.map(({ id, name }) => (
              <PublicChooseBtn
                key={id}
                title={name ?? ''}
                checked={id === category}
                fontSize={12}
                style={[styles.category, { width }]}
                click={() => choose(id)}
              />
            ))}
          </View>
        }
      />
    </View>
  );
}

const EDGE = 12;
const GAP = 10;

const styles = StyleSheet.create({
  categories: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    paddingVertical: 10,
    paddingHorizontal: EDGE,
    backgroundColor: viewStyle.background.white,
  },
  category: {
    height: 30,
    paddingHorizontal: 0,
  },
});
