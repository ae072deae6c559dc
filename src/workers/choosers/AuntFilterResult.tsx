import { useMemo, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useHeaderButton } from '../../kit/useHeaderButton';
import { goBack, type Navigation } from '../../services/navigation';
import type { ParamsOf } from '../../services/routeGroup';
import { AuntListCell } from '../list/AuntListCell';
import { useAuntActions } from '../list/useAuntActions';
import { useAuntPages } from '../list/useAuntPages';
import { filterQuery, filterSummary } from './filterQuery';

interface AuntFilterResultProps {
  navigation: Navigation;
  route: { params: ParamsOf<'AuntFilterResult'> };
}

/** A tab's position is also the sort type of its rows. */
const tabs = [
  { title: '更新时间', field: 'updateTime' },
  { title: '录入时间', field: 'addTime' },
  { title: '距离排序', field: 'distance' },
];

/** The workers that match a filter. */
export function AuntFilterResult({ navigation, route }: AuntFilterResultProps) {
  const [filter] = useState(route.params.filterSelect);
  const [tab, setTab] = useState(0);
  const query = useMemo(
    () => ({ ...filterQuery(filter), sortInfos: [{ field: tabs[tab]!.field, sort: 'desc' }] }),
    [filter, tab],
  );
  const pages = useAuntPages(query);
  const { open } = useAuntActions(navigation);
  useHeaderButton(navigation, '重新筛选', viewStyle.font.color.main, () => goBack(navigation));
  // The rows of another order would stand under the new tab.
  const rows = pages.query === query ? pages.rows : [];
  const isWaiting = pages.loading === 'first';

  return (
    <View style={styles.page}>
      <View style={styles.tabs}>
        {tabs.map(({ title }, index) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === tab }}
            style={[styles.tab, index === tab && viewStyle.style.selectState]}
            onPress={() => setTab(index)}
          >
            <Text style={[styles.tabText, index === tab && styles.active]}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <Text style={styles.summary}>
        {`(${filterSummary(filter)})的匹配结果共:${pages.totalCount}个`}
      </Text>
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <AuntListCell item={item} sortType={tab} onClick={open} />}
        onEndReachedThreshold={0.1}
        onEndReached={pages.loadMore}
        refreshControl={<RefreshControl refreshing={isWaiting} onRefresh={pages.refresh} />}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={<View style={styles.end} />}
        ListEmptyComponent={
          isWaiting ? null : (
            <ListEmptyView
              emptyType={pages.hasFailed ? 'errorData' : 'noData'}
              noDataTipText="点击 新增 录入第一个家政员"
              errDataButtons={[
                { title: '刷新', action: pages.refresh, bgColor: viewStyle.background.main },
              ]}
            />
          )
        }
      />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  tabs: {
    height: 80,
    gap: 8,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: '#FFFFFF',
  },
  tab: {
    flexShrink: 1,
    width: 108,
    height: 44,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
  tabText: { fontSize: 14, color: '#333333' },
  active: { color: viewStyle.font.color.main },
  summary: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontSize: 12,
    lineHeight: 18,
    color: '#666666',
  },
  gap: { height: 8 },
  end: { height: 60 },
});
