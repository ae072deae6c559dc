/*
 * Shows a searchable list of customers from which one is picked and handed to the calling screen.
 * The search text goes into the query of the paged list, and a tapped row becomes the chosen
 * record, shown in the bar on top as well as in the list. Nothing is handed over until the header
 * button is pressed. A customer who is not there yet can be added through ClueAdd.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoosingBar } from '../../kit/bars/ChoosingBar';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ClueInfo } from '../../shared/lead/records';
import { ChooseClueCell } from './ChooseClueCell';
import { queryClues } from '../../shared/lead/api';

/** Chooses one customer for another screen. */
export function ChooseClue({ navigation, route }: ScreenProps<'ChooseClue'>) {
  // The route may be opened without parameters, hence the empty object; the title then falls back
  // to 选择客户.
  const { title = '选择客户', callback } = route.params ?? {};
  // Starts as an empty text and not as undefined, so there is a query from the first render and
  // the list is filled before any search.
  const [multi, setMulti] = useState('');
  // The whole record is kept apart from the pages, so the choice outlasts a new search whose
  // results lack it.
  const [chosen, setChosen] = useState<ClueInfo>();
  const leads = usePages({ source: '', sortInfos: sortBy('addTime'), multi }, queryClues, {
    failed: '获取客户列表失败',
  });

  // A layout effect sets the title before the screen is painted, so the one registered for the
  // route does not flash up.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  // Without a choice the screen stays open and shows a tip. Otherwise the callback, if there is
  // one, is passed to leaveWith together with the full record.
  useHeaderButton(navigation, '确定', viewStyle.font.color.c333, () => {
    if (chosen) leaveWith(navigation, () => callback?.(chosen));
    else MessageTips.showTips('请选择订单');
  });

  return (
    <View style={viewStyle.style.page}>
      <ChoosingBar
        chosen={chosen ? [chosen] : []}
        tileOf={({ id, customerName }) => ({ id, name: customerName })}
        onTakeOut={() => setChosen(undefined)}
        placeholder="请输⼊姓名/手机号/地址查询"
        value={multi}
        searchCallback={setMulti}
        onRepeat={leads.renew}
      />
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.add}
        onPress={() => pageTool.navigate(navigation, 'ClueAdd')}
      >
        <Text style={viewStyle.text.row}>添加新客户</Text>
        <RowArrow />
      </TouchableOpacity>
      <PagedRows
        pages={leads}
        renderItem={(lead) => (
          <ChooseClueCell item={lead} onClick={setChosen} chooseClue={chosen ?? {}} />
        )}

        emptyText="暂无记录"
        style={styles.list}
      />
    </View>
  );
}

/**
 * Used by the styles right below at load time, so it cannot move under them.
 */
const { space, grey, height, background } = viewStyle;

const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: height.listRow,
    paddingHorizontal: space.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
    backgroundColor: background.white,
  },
  list: { marginTop: 10 },
});
