/*
 * Shows the leads of one box at a time, with the counts of all boxes and the badges of the quick
 * filters above them. One state object, `shown`, holds box, filters, sort and selection; `show`
 * changes it, and the list, the counts and the badges load from what is derived from it. Taps on a
 * row go to the details, to a call or to a follow-up, except that in the pool the last two take
 * the lead over or choose an owner. The sort panel is kept mounted and merely hidden, so it
 * remembers its choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { useLoad } from '../../kit/loading/useLoad';
import { useBackKey } from '../../kit/leaving/useBackKey';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { countClues, countFollows, type FollowCounts } from '../api';
import { selectionQuery, type ClueSelection } from '../filter/selection';
import { noteCall } from '../follow/noteCall';
import { useRowFollow } from '../follow/useRowFollow';
import type { ClueInfo } from '../../shared/lead/records';
import { clueBoxes, clueSorts, POOL, queryBox, type ClueSortOption } from './clueBoxes';
import { ClueListCell } from './ClueListCell';
import { ClueManageHeader } from './ClueManageHeader';
import { ClueSortDropDown } from './ClueSortDropDown';
import { ClueStateBar } from './ClueStateBar';
import { usePoolActions } from './usePoolActions';

interface Shown {
  /**
   * Position in `clueBoxes`, not a lead state; the state is looked up from it.
   */
  box: number;
  /** The chosen quick filter of each box. */
  filters: readonly number[];
  /**
   * Unset until an order is chosen; the list then falls back to `optTime`.
   */
  sort?: ClueSortOption;
  selection?: ClueSelection;
}

/**
 * One 0 per box, which is the filter for all of its leads.
 */
const atFirst: Shown = { box: 0, filters: clueBoxes.map(() => 0) };

/** Lists and counts are asked by the same. */
const sharedQuery = ({ sort, selection }: Shown) => ({
  ...selectionQuery(selection),
  ...sort?.param,
});

/** The customers tab. */
export function ClueManage({ navigation }: { navigation: Navigation }) {
  const [shown, setShown] = useState(atFirst);
  const [isSorting, setSorting] = useState(false);
  // While the sort panel is open, the back key closes it instead of leaving the tab.
  useBackKey(navigation, () => setSorting(false), isSorting);
  const { box, filters, selection } = shown;
  // Holds neither box nor filter, so one answer of `countClues` serves all four boxes.
  const query = sharedQuery(shown);
  // The default order stands before `...query`, so a chosen sort overwrites it; the other way
  // round the choice would have no effect. Box and filter go in as positions, and `queryBox` turns
  // them into a state and time bounds when the request is made.
  const pages = usePages(
    { pageSize: 10, sortInfos: sortBy('optTime'), ...query, box, filter: filters[box]! },
    queryBox,
    { failed: '获取客户列表失败', choice: shown },
  );
  // They stand above the list: older than it, they would contradict it.
  const counts = useLoad(countClues, [query], { keepsValue: [selection], choice: shown });
  // Badges only help: without them nothing is said.
  const follows = useLoad(countFollows, [{ ...query, state: clueBoxes[box]!.state }], {
    quiet: true,
  });
  /** Of each box as they were last told for the same selection. */
  const told = JSON.stringify([box, selection]);
  // Collects badges under the key `told`, for example `[0,null]` for the first box without a
  // selection. Going back to a box finds its last numbers even if the new request fails. The sort
  // is left out of the key, as it changes the order and not the numbers.
  const [badges] = useFollowedState<Record<string, FollowCounts>>(follows.value, (held) =>
    follows.value ? { ...held, [told]: follows.value } : (held ?? {}),
  );

  // Builds a new `shown` on each call, even for the same filter. List and counts take that object
  // as their `choice`, which is how a repeated tap loads them again.
  function show(change: Partial<Shown>) {
    setSorting(false);
    setShown((held) => ({ ...held, ...change }));
  }

  const { follow, followPanel } = useRowFollow();
  // Gets `pages.remove` so that the pool actions can take a lead out of the loaded pages without a
  // reload.
  const { takeOver, chooseOwner } = usePoolActions(navigation, pages.remove);

  const open = useLatest((lead: ClueInfo) => {
    umeng.onEventWithMap('clueView', { type: '线索条目' });
    pageTool.navigate(navigation, 'ClueDetails', { clueId: lead.id });
  });
  // The row hands back its `pageIndex`, which is the box it was drawn for. From the pool the lead
  // has to change hands, so `noteCall` is left to the other boxes.
  const callPhone = useLatest((id: Id, dealUserId: Id | null | undefined, pageIndex?: number) => {
    umeng.onEventWithMap('clueView', { type: '打电话' });
    if (pageIndex === POOL) takeOver(id, dealUserId);
    else noteCall(id);
  });
  // The same button opens the follow-up panel in the other boxes and the choice of an owner in the
  // pool.
  const addFollow = useLatest((lead: ClueInfo, pageIndex?: number) => {
    umeng.onEventWithMap('clueView', { type: '写跟进' });
    if (pageIndex === POOL) chooseOwner(lead);
    else follow(lead);
  });

  return (
    <View style={viewStyle.style.page}>
      <ClueManageHeader
        isFiltered={Object.values(selection ?? {}).some(Boolean)}
        isSorting={isSorting}
        onFilter={() => {
          // Closed before leaving, so the panel does not lie open over the list on return.
          setSorting(false);
          umeng.onEventWithMap('clueSearch', {});
          pageTool.navigate(navigation, 'ClueFilter', {
            filterSelect: selection,
            // The chosen selection replaces the old one as a whole, since `show` merges at the top
            // level alone. Box, filters and sort stay.
            onSelect: (chosen) => show({ selection: chosen }),
          });
        }}
        onSort={() => setSorting(!isSorting)}
        onSearch={() => pageTool.navigate(navigation, 'SearchClue')}
        onAdd={() => pageTool.navigate(navigation, 'ClueAdd')}
      />
      <View style={viewStyle.style.page}>
        <PagedSectionList
          pages={pages}
          renderItem={(lead) => (
            <ClueListCell
              item={lead}
              pageIndex={box}
              onClick={open}
              callPhone={callPhone}
              addFollow={addFollow}
              style={styles.card}
            />
          )}
          header={<Advertising type={AdvertisingTypeEnum.clue} navigation={navigation} />}
          bar={
            <ClueStateBar
              counts={counts.value}
              follows={badges[told]}
              box={box}
              onBox={(chosen) => show({ box: chosen })}
              filter={filters[box]!}
              onFilter={(chosen) => {
                umeng.onEventWithMap('clueFilter', {});
                // Changes the entry of the shown box and copies the rest: with box 3 and filter 1,
                // `[0,0,0,0]` becomes `[0,0,0,1]`.
                show({ filters: filters.map((held, at) => (at === box ? chosen : held)) });
              }}
            />
          }
          emptyText="点击右上角 + 录入第一个客户"
          onRefresh={() => {
            // Three separate requests, so all three must be started here; renewing the pages alone
            // would leave older numbers above a newer list.
            pages.renew();
            counts.load();
            follows.load();
          }}
        />
        <ClueSortDropDown
          show={isSorting}
          cateList={clueSorts}
          selectItem={clueSorts[0]!.text}
          onSelectChange={(sort) => show({ sort })}
          onCancel={() => setSorting(false)}
        />
      </View>
      {followPanel}
    </View>
  );
}

const { space } = viewStyle;

const styles = StyleSheet.create({
  card: { marginTop: space.card, marginHorizontal: space.edge },
});
