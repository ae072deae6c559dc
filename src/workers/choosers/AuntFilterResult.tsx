/*
 * Lists the workers that match the filter handed in by the route, under three tabs that differ in
 * sort order. The filter and the selected tab together form the query, which usePages uses to
 * fetch rows and their total. The tab's position also goes to the cells, so the row and the order
 * of the list agree on what is being sorted by.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { AuntListCell } from '../../shared/worker/AuntListCell';
import { useAuntActions } from '../../shared/resume-sharing/useAuntActions';
import { filterQuery, filterSummary } from './filterQuery';
import { queryAunts } from '../../shared/worker/api';

/** A tab's position is also the sort type of its rows. */
const tabs = [
  { title: '更新时间', field: 'updateTime' },
  { title: '录入时间', field: 'addTime' },
  { title: '距离排序', field: 'distance' },
];

/** The workers that match a filter. */
export function AuntFilterResult({ navigation, route }: ScreenProps<'AuntFilterResult'>) {
  // Held from the first render with no setter, so the filter is fixed for the life of the page. An
  // absent one becomes {}.
  const [filter] = useState(route.params.filterSelect ?? {});
  const [tab, setTab] = useState(0);
  // Tab 2, for example, sorts by 'distance' and gives the cells sortType 2. The assertion holds
  // because tab starts at 0 and is set only from an index of tabs.
  const query = { ...filterQuery(filter), sortInfos: sortBy(tabs[tab]!.field) };
  const pages = usePages(query, queryAunts, { quiet: true });
  const { open } = useAuntActions(navigation);
  // Filtering again returns to the page beneath instead of opening another filter page on top.
  useHeaderButton(navigation, '重新筛选', viewStyle.font.color.main, () => goBack(navigation));

  // The total reads '-' while it is unknown. A total of 0 is still shown as 0, because ?? replaces
  // null and undefined alone.
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.tabs}>
        {tabs.map(({ title }, index) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === tab }}
            style={[styles.tab, index === tab && viewStyle.style.selectState]}
            onPress={() => setTab(index)}
          >
            <Text style={[viewStyle.text.body, index === tab && styles.active]}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <Text style={styles.summary}>
        {`(${filterSummary(filter)})的匹配结果共:${pages.totalCount ?? '-'}个`}
      </Text>
      <PagedRows
        pages={pages}
        renderItem={(aunt) => <AuntListCell item={aunt} sortType={tab} onClick={open} />}
        gap={viewStyle.space.card}
        emptyText="未搜索到相关家政员信息"
      />
    </View>
  );
}

const { text, space, radius, grey, font, background } = viewStyle;

/**
 * Three tabs of 108 take 324 points before gaps and padding; flexShrink lets them narrow where the
 * screen has less room.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: space.gap,
    height: 80,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  tab: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 108,
    height: 44,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  active: { color: font.color.main },
  summary: { ...text.note, padding: space.edge },
});
