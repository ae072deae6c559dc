import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../../kit/bars/whiteSearchBar';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { ListFooter } from '../../../kit/list/ListFooter';
import { NoDataView } from '../../../kit/list/NoDataView';
import { sortBy } from '../../../services/request/page';
import { usePages } from '../../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { isSame } from '../../../services/values/isSame';
import { queryEmployees, type EmployeeRecord } from '../../../services/staff';
import { holdsMobile } from '../../../services/values/checks';
import { StaffRow } from './StaffRow';

const PAGE_SIZE = 10;

/** A text that holds a mobile number searches by phone, any other by name. */
const searchFilters = (text: string) =>
  holdsMobile(text) ? { nameLike: '', phone: text } : { nameLike: text, phone: '' };

/** The company's staff. */
export function StaffList({ navigation }: ScreenProps<'staffmanage'>) {
  const [searched, setSearched] = useState('');
  const staff = usePages(
    {
      excludeAdminFlag: 1,
      pageSize: PAGE_SIZE,
      sortInfos: sortBy('addTime'),
      ...searchFilters(searched),
    },
    queryEmployees,
    { onlyAfterChange: true },
  );

  const edit = useLatest((employee: EmployeeRecord) => {
    if (isSame(employee.adminFlag, 1)) {
      MessageTips.showTips('管理员不能被编辑');
      return;
    }
    pageTool.navigate(navigation, 'EmployeeDetail', { employeeInfo: employee, title: '员工详情' });
  });
  const add = () =>
    pageTool.navigate(navigation, 'EmployeeDetail', { employeeInfo: {}, title: '新增员工' });

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="请输入员工姓名/手机号"
        value={searched}
        searchCallback={setSearched}
        onRepeat={staff.refresh}
      />
      <PagedRows
        pages={staff}
        renderItem={(employee) => <StaffRow employee={employee} onPress={edit} />}
        empty={<NoDataView content="还没有员工加入哦快快喊他们上来" />}
        footer={
          <View style={styles.end}>
            <ListFooter pages={staff} />
          </View>
        }
      />
      <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={add}>
        <Text style={styles.addText}>添加</Text>
        <Text style={styles.addText}>员工</Text>
      </TouchableOpacity>
    </View>
  );
}

const { space, background, font, bottomSafeHeight } = viewStyle;
const ADD = 56;

const styles = StyleSheet.create({
  // The last row can be scrolled out from under the button.
  end: { paddingBottom: ADD + bottomSafeHeight },
  add: {
    position: 'absolute',
    right: space.edge,
    bottom: space.wide + bottomSafeHeight,
    width: ADD,
    height: ADD,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ADD / 2,
    backgroundColor: font.color.main,
    boxShadow: `0 4px 12px ${background.mainThemeColor50}`,
  },
  addText: { fontSize: 14, lineHeight: 18, fontWeight: '600', color: font.color.white },
});
