import { useCallback } from 'react';
import { View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { viewStyle } from '../../look/viewStyle';
import { useAtReturn } from '../../kit/useAtReturn';
import { useHeaderButton } from '../../kit/useHeaderButton';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { ClassCell } from '../ClassCell';
import { ClassCellType, COURSE_TYPE_OWNERS } from '../enums';
import type { CourseRecord } from '../records';
import { useCatalogue } from '../useCatalogue';
import { useCoursePurchase } from './useCoursePurchase';

const type = ClassCellType.commercial_College;
/** Categories of the courses for owners. */
const OWNERS = 2;

/** Courses that the company buys for its owner. */
export function CommercialCollege({ navigation }: ScreenProps<'CommercialCollege'>) {
  const { pages, bar, refresh } = useCatalogue({ type: COURSE_TYPE_OWNERS, cateType: OWNERS });
  const { checkBalanceAndBuy, payPanel } = useCoursePurchase(navigation, () => pages.renew());
  useAtReturn(() => pages.renew());
  useHeaderButton(navigation, '我的课程', viewStyle.font.color.c333, () =>
    pageTool.navigate(navigation, 'MyClass'),
  );

  const drawCourse = useCallback(
    (course: CourseRecord) => (
      <ClassCell
        item={course}
        type={type}
        onClick={({ id }) => pageTool.navigate(navigation, 'RecordClassDetail', { id, type })}
        onBtnClick={checkBalanceAndBuy}
      />
    ),
    [navigation, checkBalanceAndBuy],
  );
  return (
    <View style={viewStyle.style.page}>
      <PagedSectionList
        pages={pages}
        header={
          <Advertising
            type={AdvertisingTypeEnum.boss_classroom}
            navigation={navigation}
            needMargin={false}
          />
        }
        bar={bar}
        onRefresh={refresh}
        renderItem={drawCourse}
        emptyText="暂无数据"
      />
      {payPanel}
    </View>
  );
}
