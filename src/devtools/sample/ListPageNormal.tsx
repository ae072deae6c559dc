/*
 * Lists courses as plain rows. It takes only the pages from useCourses, so no category can be
 * chosen here.
 */
import { View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { viewStyle } from '../../look/viewStyle';
import { drawCourse, useCourses } from './useCourses';

export function ListPageNormal() {
  const { pages } = useCourses();
  return (
    <View style={viewStyle.style.page}>
      <PagedRows line pages={pages} renderItem={drawCourse} emptyText="暂无数据" />
    </View>
  );
}
