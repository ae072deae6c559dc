import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { PublicTabBar } from '../../kit/bars/PublicTabBar';
import { TabView } from '../../kit/bars/TabView';
import { DefaultListView } from '../../kit/list/DefaultListView';
import { sortBy, type Page, type PageQuery } from '../../services/request/page';
import { usePages, type Pages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { useAtReturn } from '../../kit/useAtReturn';
import type { Navigation, ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { ClassCell } from '../ClassCell';
import { ClassCellType, type ClassCellMode } from '../enums';
import type { CourseRecord } from '../records';
import { queryBought, queryBrowsed } from './api';
import { useCoursePurchase } from './useCoursePurchase';

const silent = { failed: '' };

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
  const bought = usePages({ pageSize: 10, sortInfos: sortBy('buyTime') }, askBought, silent);
  const browsed = usePages({ pageSize: 10, sortInfos: sortBy('browseTime') }, askBrowsed, silent);
  const opened = useRef<Id>(undefined);

  const renew = (id: Id) => {
    browsed.reread(id);
    bought.renew();
  };
  const { checkBalanceAndBuy, payPanel } = useCoursePurchase(navigation, ({ id }) => renew(id));
  // A course can be bought in its detail as well.
  useAtReturn(() => {
    if (opened.current !== undefined) renew(opened.current);
    opened.current = undefined;
  });

  const open = useCallback(({ id }: CourseRecord) => {
    opened.current = id;
  }, []);
  const list = { navigation, onOpen: open, onBuy: checkBalanceAndBuy };
  return (
    <View style={viewStyle.style.page}>
      <TabView
        renderTabBar={(bar) => <PublicTabBar {...bar} {...barLook} />}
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
  onOpen: (course: CourseRecord) => void;
  onBuy: (course: CourseRecord) => void;
}

function MyClassList({ pages, type, navigation, onOpen, onBuy }: MyClassListProps) {
  const drawCourse = useCallback(
    (course: CourseRecord) => (
      <ClassCell
        item={course}
        type={type}
        onClick={(item) => {
          onOpen(item);
          pageTool.navigate(navigation, 'RecordClassDetail', {
            id: item.id,
            type: ClassCellType.commercial_College,
          });
        }}
        onBtnClick={onBuy}
      />
    ),
    [type, navigation, onOpen, onBuy],
  );
  return <DefaultListView pages={pages} showItemSeparator={false} renderItem={drawCourse} />;
}

const { font, background } = viewStyle;

const barLook = {
  tabBackgroundColor: background.white,
  tabActiveTextColor: font.color.c333,
  tabActiveTextSize: 16,
  tabNormalTextColor: font.color.c999,
  tabNormalTextSize: 14,
  tabSelectSplitColor: font.color.main,
};
