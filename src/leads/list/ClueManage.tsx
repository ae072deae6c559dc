import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { useLatest } from '../../kit/form/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { useBackKey } from '../../kit/useBackKey';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { noteCall } from '../follow/noteCall';
import { useRowFollow } from '../follow/useRowFollow';
import type { ClueInfo } from '../../shared/lead/records';
import {
  clueBoxes,
  clueSorts,
  POOL,
  queryBox,
  selectionQuery,
  type ClueSelection,
  type ClueSortOption,
} from './clueBoxes';
import { ClueListCell } from './ClueListCell';
import { ClueManageHeader } from './ClueManageHeader';
import { ClueSortDropDown } from './ClueSortDropDown';
import { ClueStateBar } from './ClueStateBar';
import { useClueCounts } from './useClueCounts';
import { usePoolActions } from './usePoolActions';

interface Shown {
  box: number;
  /** The chosen quick filter of each box. */
  filters: readonly number[];
  sort?: ClueSortOption;
  selection?: ClueSelection;
}

const atFirst: Shown = { box: 0, filters: clueBoxes.map(() => 0) };

/** Lists and counts are asked by the same. */
const sharedQuery = ({ sort, selection }: Shown) => ({
  ...selectionQuery(selection),
  ...sort?.param,
});

/** The detail screen tells of a change before the back end's lists know it. */
const SETTLING = 1000;

/** The customers tab. */
export function ClueManage({ navigation }: { navigation: Navigation }) {
  const [shown, setShown] = useState(atFirst);
  const [isSorting, setSorting] = useState(false);
  useBackKey(navigation, () => setSorting(false), isSorting);
  const { box, filters, selection } = shown;
  const pages = usePages(
    {
      pageSize: 10,
      sortInfos: sortBy('optTime'),
      ...sharedQuery(shown),
      box,
      filter: filters[box]!,
    },
    queryBox,
    { failed: '获取客户列表失败' },
  );
  const { counts, follows, loadCounts, loadFollows } = useClueCounts();

  function recount() {
    loadCounts(sharedQuery(shown));
    loadFollows(box, sharedQuery(shown));
  }
  const reload = useLatest(() => {
    pages.refresh();
    recount();
  });
  /** After a change: what is awaited may lack it. */
  const renew = useLatest(() => {
    pages.renew();
    recount();
  });
  useFocusEffect(useCallback(() => reload(), [reload]));

  function show(change: Partial<Shown>) {
    const next = { ...shown, ...change };
    setSorting(false);
    setShown(next);
    loadCounts(sharedQuery(next));
    if (!change.filters) loadFollows(next.box, sharedQuery(next));
  }

  const { follow, followPanel } = useRowFollow(renew);
  const { takeOver, chooseOwner } = usePoolActions(navigation, renew);
  const later = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(later.current), []);

  const open = useLatest((lead: ClueInfo) => {
    umeng.onEventWithMap('clueView', { type: '线索条目' });
    pageTool.navigate(navigation, 'ClueDetails', {
      clueId: lead.id,
      callBack: (isChanged) => {
        if (isChanged) later.current = setTimeout(renew, SETTLING);
      },
    });
  });
  const callPhone = useLatest((id: Id, dealUserId: Id | null | undefined, pageIndex?: number) => {
    umeng.onEventWithMap('clueView', { type: '打电话' });
    if (pageIndex === POOL) takeOver(id, dealUserId);
    else noteCall(id);
  });
  const addFollow = useLatest((lead: ClueInfo, pageIndex?: number) => {
    umeng.onEventWithMap('clueView', { type: '写跟进' });
    if (pageIndex === POOL) chooseOwner(lead);
    else follow(lead);
  });

  return (
    <View style={viewStyle.style.page}>
      <ClueManageHeader
        isFiltered={!!selection}
        isSorting={isSorting}
        onFilter={() => {
          setSorting(false);
          umeng.onEventWithMap('clueSearch', {});
          pageTool.navigate(navigation, 'ClueFilter', {
            filterSelect: selection,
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
              counts={counts}
              follows={follows[box]}
              box={box}
              onBox={(chosen) => {
                if (chosen === box) return;
                show({ box: chosen });
              }}
              filter={filters[box]!}
              onFilter={(chosen) => {
                umeng.onEventWithMap('clueFilter', {});
                show({ filters: filters.map((held, at) => (at === box ? chosen : held)) });
              }}
            />
          }
          emptyText="点击右上角 + 录入第一个客户"
          onRefresh={reload}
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
