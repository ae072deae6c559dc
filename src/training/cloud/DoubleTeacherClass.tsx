/*
 * Sets an advertisement above three tabs of courses: running, ahead and past. The counts are
 * loaded once here, written into the titles of the first two tabs and handed to each list, so a
 * refresh in any of them can ask again.
 */
import { View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { PublicTabBar } from '../../kit/bars/PublicTabBar';
import { TabView } from '../../kit/bars/TabView';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { countClassrooms } from './api';
import { CloudClassroomList } from './CloudClassroomList';

/**
 * A position among the pages, counted from 0, and not a ClassroomTab: position 1 is the page 待开课,
 * whose type is 2.
 */
const AHEAD = 1;

/** The cloud classroom: online lessons and days of practice, for which the staff wins students. */
export function DoubleTeacherClass({ navigation }: ScreenProps<'DoubleTeacherClass'>) {
  const counts = useLoad(countClassrooms);
  const { beginningNum, unBeginNum } = counts.value ?? {};
  // Without an answer the title stays bare, so 开课中 does not claim a zero. Once there is one, 7
  // gives 开课中(7) and a missing number gives 开课中(0).
  const count = (number?: number | null) => (counts.value ? `(${number ?? 0})` : '');
  const list = { navigation, counts };
  const pages = [
    {
      title: `开课中${count(beginningNum)}`,
      view: <CloudClassroomList {...list} type={1} />,
    },
    {
      title: `待开课${count(unBeginNum)}`,
      view: <CloudClassroomList {...list} type={2} />,
    },
    {
      title: '往期课程',
      lazy: true,
      view: <CloudClassroomList {...list} type={3} />,
    },
  ];
  return (
    <View style={viewStyle.style.page}>
      <Advertising
        type={AdvertisingTypeEnum.kestrin_class}
        navigation={navigation}
        needMargin={false}
      />
      <TabView
        initialPage={AHEAD}
        pages={pages}
        renderTabBar={(bar) => <PublicTabBar {...bar} />}
      />
    </View>
  );
}
