import { View } from 'react-native';
import { DefaultListView } from '../../kit/list/DefaultListView';
import { viewStyle } from '../../look/viewStyle';
import { drawCourse, useCourses } from './useCourses';

export function ListPageNormal() {
  const { pages } = useCourses();
  return (
    <View style={viewStyle.style.page}>
      <DefaultListView pages={pages} renderItem={drawCourse} emptyText="暂无数据" />
    </View>
  );
}
