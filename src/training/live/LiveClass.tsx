/*
 * Lists the company's live courses page by page under an advertisement, with a button below for
 * creating another. usePages fetches through queryLiveCourses and PagedRows draws what it holds as
 * cards. A tap on a card leads to the course's details, and the button leads to the screen for a
 * new one.
 */
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy } from '../../services/request/page';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import type { CourseRecord } from '../records';
import { queryLiveCourses } from './api';
import { LiveCard } from './LiveCard';

/** The company's live courses. */
export function LiveClass({ navigation }: ScreenProps<'LiveClass'>) {
  // The sorting by addTime is the whole query given here; no filter goes with it.
  const pages = usePages({ sortInfos: sortBy('addTime') }, queryLiveCourses, {
    quiet: true,
    onlyAfterChange: true,
  });
  // Passes on the id alone, so the detail screen does not get the record that the list holds.
  const open = useLatest(({ id }: CourseRecord) =>
    pageTool.navigate(navigation, 'LiveClassDetail', { id: id! }),
  );
  const create = () => pageTool.navigate(navigation, 'LiveClassCreate');
  // The button is a sibling of the list and not one of its rows, so it is there for an empty list
  // too.
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        emptyText="暂无数据"
        header={
          <Advertising
            type={AdvertisingTypeEnum.live_class}
            navigation={navigation}
            needMargin={false}
          />
        }
        renderItem={(course) => <LiveCard course={course} onPress={open} />}
      />
      <PublicPageBtn
        needWhiteBg
        btnConfig={[{ text: '创建我的直播课', btnStyle: styles.create, click: create }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ create: { backgroundColor: viewStyle.background.orange } });
