import { View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages, type Pages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation, ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy, type Page, type PageQuery } from '../../services/request/page';
import { ClassCell } from '../ClassCell';
import { ClassCellType, type ClassCellMode } from '../enums';
import type { CourseRecord } from '../records';
import { queryBought, queryBrowsed } from './api';
import { BOUGHT, useCoursePurchase } from './useCoursePurchase';

/** Without a total: the list goes on until a page comes empty. */
const withoutTotal =
  (ask: typeof queryBought) =>
  async (query: PageQuery): Promise<Page<CourseRecord>> => ({
    dataList: (await ask(query))?.dataList,
  });
const askBought = withoutTotal(queryBought);
const askBrowsed = withoutTotal(queryBrowsed);

/** The courses that the company has bought for its owner, and those it has looked at. */
export function MyClass({ navigation }: ScreenProps<'MyClass'>) {
  const bought = usePages({ pageSize: 10, sortInfos: sortBy('buyTime') }, askBought, {
    quiet: true,
  });
  const browsed = usePages({ pageSize: 10, sortInfos: sortBy('browseTime') }, askBrowsed, {
    quiet: true,
  });
  const { checkBalanceAndBuy, payPanel } = useCoursePurchase(navigation, ({ id }) =>
    browsed.change(id, BOUGHT),
  );
  const list = { navigation, onBuy: checkBalanceAndBuy };
  return (
    <View style={viewStyle.style.page}>
      <TabView
        renderTabBar={(bar) => <WhiteTabBar {...bar} />}
        pages={[
          {
            title: '我购买的课程',
            view: (
              <MyClassList {...list} pages={bought} type={ClassCellType.commercial_College_buy} />
            ),
          },
          {
            title: '我浏览的课程',
            view: <MyClassList {...list} pages={browsed} type={ClassCellType.commercial_College} />,
          },
        ]}
      />
      {payPanel}
    </View>
  );
}

interface MyClassListProps {
  pages: Pages<CourseRecord>;
  type: ClassCellMode;
  navigation: Navigation;
  onBuy: (course: CourseRecord) => void;
}

function MyClassList({ pages, type, navigation, onBuy }: MyClassListProps) {
  const open = useLatest(({ id }: CourseRecord) =>
    pageTool.navigate(navigation, 'RecordClassDetail', {
      id,
      type: ClassCellType.commercial_College,
    }),
  );
  return (
    <PagedRows
      pages={pages}
      renderItem={(course) => (
        <ClassCell item={course} type={type} onClick={open} onBtnClick={onBuy} />
      )}
    />
  );
}
