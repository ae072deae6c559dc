/*
 * Holds the filters of the visit list and ties the search bar, day bar and state boxes to two
 * queries, one for the rows and one for the counts. A change in a bar sets state here, the next
 * render derives new filters from it, and both queries take them. Actions from the cards come back
 * to act, which opens the order or passes them on to actOnVisit.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../../kit/bars/whiteSearchBar';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { sortBy } from '../../../services/request/page';
import { usePages } from '../../../kit/list/usePages';
import { useLoad } from '../../../kit/loading/useLoad';
import { viewStyle } from '../../../look/viewStyle';
import { useToday } from '../../../kit/time/useToday';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { countWorkOrders, queryWorkOrders } from '../api';
import type { CleanServiceOrder } from '../records';
import { actOnVisit } from '../actOnVisit';
import { DayBar, daysToChoose, ownRange } from './DayBar';
import { StateBoxes } from './StateBoxes';
import { WorkOrderCard, type WorkOrderAction } from './WorkOrderCard';

/** The visits to clients, the latest first. */
export function WorkOrderTab({ navigation }: { navigation: Navigation }) {
  const [searchText, setSearchText] = useState<string>();
  // A position and not a date, so that 今天 moves on to the new day when useToday gives another
  // date.
  const [day, setDay] = useState(0);
  const [range, setRange] = useState(ownRange);
  const [state, setState] = useState<number>();
  const [isUnpaidOnly, setUnpaidOnly] = useState(false);

  const days = daysToChoose(useToday(navigation), range);
  // The position is always one of the five entries: it starts at 0 and later comes from the bar or
  // from the length of the list.
  const { start, end } = days[day]!;
  const filters = {
    auntCustomerNamePhone: searchText,
    minServiceTime: start,
    maxServiceTime: end,
    state,
  };
  // The counts take the state but not commissionFlag, so the switch for unpaid visits changes the
  // rows alone.
  const counts = useLoad(countWorkOrders, [filters], { quiet: true });
  const pages = usePages(
    {
      ...filters,
      pageSize: 20,
      sortInfos: sortBy('serviceTime'),
      commissionFlag: isUnpaidOnly ? (1 as const) : undefined,
    },
    queryWorkOrders,
    { quiet: true },
  );

  const act = useLatest((action: WorkOrderAction, order: CleanServiceOrder) => {
    if (action === 'gotoOrderDetail') {
      pageTool.navigate(navigation, 'CleanOrderDetail', { orderId: order.bizNo ?? '' });
    } else {
      actOnVisit(navigation, action, order, 'setupCommission', () => {
        // Whoever comes back taps the next one at once, before the list is read again.
        const isDone = action === 'setCommission' ? isUnpaidOnly : state === 0;
        // Under 待派单 state is 0, so any action but setCommission takes the visit off the rows;
        // under 全部 state is undefined and it stays. Setting a commission removes it only while the
        // unpaid switch is on.
        if (isDone) pages.remove(order.id);
      });
    }
  });

  // Rows and counts are read together, so that the numbers do not lag behind the list.
  const refresh = () => {
    pages.refresh();
    counts.load();
  };

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="请输入客户手机号姓名，服务员手机号姓名"
        value={searchText}
        searchCallback={setSearchText}
        onRepeat={refresh}
      />
      <DayBar
        days={days}
        chosen={day}
        onChoose={setDay}
        onPickRange={(picked) => {
          // The range is stored before its place is chosen, so the last place is not chosen while
          // it still holds the former range.
          setRange(picked);
          setDay(days.length - 1);
        }}
      />
      <StateBoxes
        counts={counts.value}
        state={state}
        onChoose={setState}
        isUnpaidOnly={isUnpaidOnly}
        onUnpaidOnly={setUnpaidOnly}
      />
      <PagedRows
        pages={pages}
        onRefresh={refresh}
        renderItem={(order, index) => (
          <WorkOrderCard order={order} index={index} onCellActionClick={act} />
        )}
        onPressItem={({ id }) =>
          pageTool.navigate(navigation, 'WorkOrderDetail', { serverOrderId: id })
        }
      />
    </View>
  );
}
