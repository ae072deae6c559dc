import { View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { ClassCell } from '../ClassCell';
import { ClassCellType, COURSE_TYPE_OWNERS } from '../enums';
import type { CourseRecord } from '../records';
import { useCatalogue } from '../useCatalogue';
import { BOUGHT, useCoursePurchase } from './useCoursePurchase';

const type = ClassCellType.commercial_College;
/** Categories of the courses for owners. */
const OWNERS = 2;

/** Courses that the company buys for its owner. */
export function CommercialCollege({ navigation }: ScreenProps<'CommercialCollege'>) {
  const { pages, list } = useCatalogue({ type: COURSE_TYPE_OWNERS, cateType: OWNERS });
  const { checkBalanceAndBuy, payPanel } = useCoursePurchase(navigation, ({ id }) =>
    pages.change(id, BOUGHT),
  );
  useHeaderButton(navigation, '我的课程', viewStyle.font.color.c333, () =>
    pageTool.navigate(navigation, 'MyClass'),
  );
  const open = useLatest(({ id }: CourseRecord) =>
    pageTool.navigate(navigation, 'RecordClassDetail', { id, type }),
  );
  return (
    <View style={viewStyle.style.page}>
      <PagedSectionList
        {...list}
        header={<Advertising type={AdvertisingTypeEnum.boss_classroom} navigation={navigation} />}
        renderItem={(course) => (
          <ClassCell item={course} type={type} onClick={open} onBtnClick={checkBalanceAndBuy} />
        )}
      />
      {payPanel}
    </View>
  );
}
