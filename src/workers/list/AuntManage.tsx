import { useCallback, useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, RefreshControl, SectionList, StyleSheet, View } from 'react-native';
import { Advertising } from '../../home/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../home/advertising/enums';
import { listBehaviour } from '../../kit/list/listBehaviour';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { useEndInSight } from '../../kit/list/useEndInSight';
import { viewStyle } from '../../kit/theme/viewStyle';
import { location } from '../../services/nativeAPI/location';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation';
import { listTool } from '../../services/publicTool/listTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { AuntDropFilterPanel } from '../choosers/AuntDropFilterPanel';
import type { AuntRecord } from '../records';
import { AuntListCell } from './AuntListCell';
import {
  countBoxOf,
  firstQuery,
  sortTypeOf,
  withCountBox,
  withNextSort,
  type AuntListQuery,
} from './auntListQuery';
import { AuntManageBar } from './AuntManageBar';
import { AuntManageHeader } from './AuntManageHeader';
import { useAuntActions } from './useAuntActions';
import { useAuntCounts } from './useAuntCounts';
import { useAuntPages } from './useAuntPages';
import { useBarAtTop } from './useBarAtTop';
import { useJobTypes } from './useJobTypes';

const { main } = viewStyle.background;

/** The workers tab. */
export function AuntManage({ navigation }: { navigation: Navigation }) {
  const [query, setQuery] = useState(firstQuery);
  const [isPanelOpen, setPanelOpen] = useState(false);
  const { rows, totalCount, loading, hasFailed, ...pages } = useAuntPages(query);
  const { counts, reload: reloadCounts } = useAuntCounts(query);
  const jobTypes = useJobTypes();
  const { list, minHeight, ...bar } = useBarAtTop<SectionList<AuntRecord>>();
  const endReports = useEndInSight(rows, pages.loadMore);
  const { open, share, call, shareSheet } = useAuntActions(navigation);

  useEffect(() => {
    location.singleLocation(200, false).then(
      (position) => {
        if (!position?.latitude) return;
        const { latitude, longitude } = position;
        setQuery((held) => ({ ...held, latitude, longitude }));
      },
      () => {},
    );
  }, []);

  const { showFirstRow } = bar;
  useEffect(showFirstRow, [showFirstRow, query]);

  const ask = (change: (held: AuntListQuery) => AuntListQuery) => {
    setPanelOpen(false);
    setQuery(change);
  };
  const refresh = () => {
    if (pages.refresh()) reloadCounts();
  };
  const leaveFor = (route: 'AuntFilter' | 'AuntSearch' | 'AuntEdit') => () => {
    setPanelOpen(false);
    pageTool.navigate(navigation, route);
  };

  const shareRow = useCallback(
    (aunt: AuntRecord) => {
      umeng.onEventWithMap('shareHousekeeperClick', {});
      share(aunt);
    },
    [share],
  );
  const callRow = useCallback(
    (aunt: AuntRecord) => {
      umeng.onEventWithMap('callHousekeeperClick', {});
      call(aunt);
    },
    [call],
  );

  const sortType = sortTypeOf(query);
  const drawRow = useCallback(
    ({ item }: { item: AuntRecord }) => (
      <AuntListCell
        item={item}
        sortType={sortType}
        onClick={open}
        onShare={shareRow}
        onPhone={callRow}
      />
    ),
    [sortType, open, shareRow, callRow],
  );
  const sections = useMemo(() => [{ data: rows }], [rows]);

  const drawEmpty = () =>
    loading ? (
      <ActivityIndicator color={main} style={styles.loading} />
    ) : (
      <ListEmptyView
        emptyType={hasFailed ? 'errorData' : 'noData'}
        noDataTipText="点击 新增 录入第一个家政员"
        errDataButtons={[{ title: '刷新', action: refresh, bgColor: main }]}
      />
    );

  return (
    <View style={styles.page}>
      <AuntManageHeader
        onFilter={leaveFor('AuntFilter')}
        onSearch={leaveFor('AuntSearch')}
        onAdd={leaveFor('AuntEdit')}
      />
      <SectionList
        ref={list}
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        renderItem={drawRow}
        ItemSeparatorComponent={Gap}
        stickySectionHeadersEnabled
        ListHeaderComponent={
          <View onLayout={bar.onHeadLayout}>
            <Advertising type={AdvertisingTypeEnum.aunt} navigation={navigation} />
          </View>
        }
        renderSectionHeader={() => (
          <AuntManageBar
            counts={counts}
            box={countBoxOf(query)}
            onBox={(box) => ask((held) => withCountBox(held, box))}
            jobType={query.jobIntensionsList[0]}
            isPanelOpen={isPanelOpen}
            onJobType={() => {
              if (!isPanelOpen) {
                bar.raiseBar();
                jobTypes.load();
              }
              setPanelOpen(!isPanelOpen);
            }}
            sortType={sortType}
            onSort={() => {
              pages.clear();
              ask(withNextSort);
            }}
          />
        )}
        ListFooterComponent={
          rows.length
            ? listTool.listFooterComponent(loading === 'next', totalCount, rows)
            : drawEmpty()
        }
        refreshControl={
          <RefreshControl
            refreshing={loading === 'first' && rows.length > 0}
            onRefresh={refresh}
            enabled={!isPanelOpen}
            colors={[main]}
          />
        }
        // What lies under the panel stays where it is.
        scrollEnabled={!isPanelOpen}
        onEndReached={pages.loadMore}
        {...listBehaviour}
        {...endReports}
        onEndReachedThreshold={0.1}
        onLayout={(event) => {
          endReports.onLayout(event);
          bar.onLayout(event);
        }}
        onScroll={(event) => {
          endReports.onScroll(event);
          bar.onScroll(event);
        }}
        contentContainerStyle={{ minHeight }}
        style={styles.list}
      />
      <AuntDropFilterPanel
        show={isPanelOpen}
        showType={0}
        cateList={jobTypes.types}
        onSelectChange={(change) => ask((held) => ({ ...held, ...change }))}
        onCancel={() => setPanelOpen(false)}
      />
      {shareSheet}
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  list: { flex: 1 },
  gap: { height: 8 },
  loading: { marginTop: 120 },
});
