/*
 * Lists open orders shared within alliances, under a strip of the alliances themselves. One load
 * of alliances serves three purposes: it fills the strip, feeds the picker and decides whether a
 * chosen alliance still counts as a filter. Filters change through `narrow`, whose result is
 * completed with position and checked alliance before it is used. Without a position the tab falls
 * back to `NOWHERE`, so unlike the hall it does not wait for one.
 */
import { View } from 'react-native';
import { PublishMergeOrderBtn, ROOM_FOR_BUTTON } from '../../kit/buttons/PublishMergeOrderBtn';
import { sortBy } from '../../services/request/page';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import { openSheet } from '../../kit/pickers/openSheet';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryUnions } from '../api';
import { HeDanFilterBar } from '../list/HeDanFilterBar';
import { HeDanList, useNarrowedOrders, type OrderFilters } from '../list/HeDanList';
import { useFilterSheets } from '../list/useFilterSheets';
import { NOWHERE } from '../position';
import type { UnionEntry } from '../records';
import { useOffer } from '../useOffer';
import { isOwnUnion, UnionStrip } from './UnionStrip';
import type { SquareTabProps } from './squareTab';

const ALL_UNIONS = '全部联盟';

/** Open orders that the user's alliances share among themselves. */
export function HeDanUnionTab({ navigation, locations = NOWHERE, share }: SquareTabProps) {
  // While this has no value, `unionOf` finds no match and the orders are not narrowed by alliance.
  const unions = useLoad(queryUnions, []);
  /** One that the user has left meanwhile narrows nothing any more. */
  const unionOf = ({ unionId: chosen }: OrderFilters) =>
    unions.value?.some(({ unionId }) => isSame(unionId, chosen)) ? chosen : undefined;
  // `unionId` is written after the spread so that the checked id replaces the held one. With 7
  // held and only 3 and 5 in the list, it becomes undefined and orders of all alliances are asked
  // for.
  const { filters, orders, narrow } = useNarrowedOrders(
    '1',
    {
      channelType: 1,
      orderState: 1,
      noChannel: false,
      focus: false,
      sortInfos: sortBy('addTime'),
    },
    (held) => ({ ...held, ...locations, unionId: unionOf(held) }),
  );
  // `narrow` goes in directly, as there is no waiting for a position to lift here.
  const { chooseType, chooseSort } = useFilterSheets(filters, narrow);

  const chooseUnion = useOffer(unions, queryUnions, (found) => {
    // Ids become strings for the sheet, and an alliance without a name still gets a row that can
    // be chosen.
    const entries = found.map(({ unionId, unionName }) => ({
      text: unionName || '-',
      value: String(unionId),
    }));
    // The preselection passes through `unionOf` as well, so the sheet does not mark an alliance
    // that is gone from the list.
    openSheet([{ text: ALL_UNIONS, value: '' }, ...entries], unionOf(filters) ?? '', (unionId) =>
      narrow({ unionId: unionId || undefined }),
    );
  });
  // An entry without an id opens nothing. The position travels along, so the details screen can
  // use the same one as this list.
  const open = ({ unionId, memberType }: UnionEntry) =>
    unionId &&
    pageTool.navigate(navigation, 'AlliancesDetails', {
      id: unionId,
      isOwn: isOwnUnion({ memberType }),
      locations,
    });

  // An empty list of alliances is still truthy, so the strip and its way to create one also appear
  // for a user who has none. The bar's entries and handlers are paired by index.
  return (
    <View style={viewStyle.style.page}>
      <HeDanList
        orders={orders}
        navigation={navigation}
        share={share}
        noDataTip="还没有联盟的合单信息"
        listHeaderComponent={
          unions.value && (
            <UnionStrip
              unions={unions.value}
              onOpen={open}
              onCreate={() => pageTool.navigate(navigation, 'CreatingAlliances')}
            />
          )
        }
        bar={
          <HeDanFilterBar
            data={[
              { default: ALL_UNIONS, iconCode: glyphs.triangleDown },
              { default: '用工类型', iconCode: glyphs.triangleDown },
              { default: '排序', iconCode: glyphs.triangleDown },
            ]}
            callback={(index) => [chooseUnion, chooseType, chooseSort][index]?.()}
          />
        }
        onRefresh={() => {
          loadMissing(unions);
          orders.refresh();
        }}
        endRoom={ROOM_FOR_BUTTON}
      />
      <PublishMergeOrderBtn navigation={navigation} />
    </View>
  );
}
