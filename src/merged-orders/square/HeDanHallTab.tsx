/*
 * Lists open orders of the hall, narrowed by city, type of work and sorting. The filters live in
 * `useNarrowedOrders`, and the city picker and the two sheets all change them through `choose`.
 * The query is held back until a position arrives or the user acts, whichever is first.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PublishMergeOrderBtn, ROOM_FOR_BUTTON } from '../../kit/buttons/PublishMergeOrderBtn';
import { sortBy } from '../../services/request/page';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { pageTool } from '../../services/publicTool/pageTool';
import { HeDanFilterBar } from '../list/HeDanFilterBar';
import { HeDanList, useNarrowedOrders, type OrderFilters } from '../list/HeDanList';
import { useFilterSheets } from '../list/useFilterSheets';
import { RecommendationTicker } from './RecommendationTicker';
import type { SquareTabProps } from './squareTab';

interface HeDanHallTabProps extends SquareTabProps {
  /** Where the phone is. */
  city?: string;
}

/** Every company's open orders. They are asked for once the phone's position is known. */
export function HeDanHallTab({ navigation, locations, city, share }: HeDanHallTabProps) {
  /** Whoever chooses or pulls does not wait for the position, which may never come. */
  const [isUrged, setUrged] = useState(false);
  // Until this is true the filter function below returns undefined. A pull made before then sets
  // the flag instead of refreshing, and that is what lets the first query go out.
  const isDue = !!locations || isUrged;
  // The order of the spreads matters: `city` comes last, so a chosen city wins over the phone's
  // and over one in `locations`.
  const { filters, orders, narrow } = useNarrowedOrders(
    0,
    { channelType: 0, orderState: 1, sortInfos: sortBy('addTime') },
    (held) => (isDue ? { ...held, ...locations, city: held.city ?? city } : undefined),
  );
  // Same rule as in the query, so the bar names the city that is asked for.
  const shownCity = filters.city ?? city;
  const choose = (choice: OrderFilters) => {
    narrow(choice);
    setUrged(true);
  };
  const { chooseType, chooseSort } = useFilterSheets(filters, choose);

  const chooseCity = () =>
    pageTool.navigate(navigation, 'THSelectCity', {
      selected: shownCity ?? '',
      // The picker may return nothing, and then the filters stay as they are.
      callback: ([chosen]) => chosen && choose({ city: String(chosen.key) }),
    });
  // The bar's entries and the array of handlers are matched by index, so reorder them together.
  return (
    <View style={viewStyle.style.page}>
      <HeDanList
        orders={orders}
        navigation={navigation}
        share={share}
        listHeaderComponent={<RecommendationTicker />}
        bar={
          <HeDanFilterBar
            data={[
              { default: '地区', title: shownCity, iconCode: glyphs.filter },
              { default: '用工类型', iconCode: glyphs.triangleDown },
              { default: '排序', iconCode: glyphs.triangleDown },
            ]}
            callback={(index) => [chooseCity, chooseType, chooseSort][index]?.()}
          />
        }
        onRefresh={() => (isDue ? orders.refresh() : setUrged(true))}
        endRoom={ROOM_FOR_BUTTON}
      />
      <PublishMergeOrderBtn navigation={navigation} />
    </View>
  );
}
