/*
 * Lists the workers who match a lead's demand, with three tabs for their order. The lead's
 * products, home requirement and birth place come from the route and form the query; the chosen
 * tab adds a sort field to it. The pages that useAuntsNearby returns feed both the total in the
 * summary line and the rows. Sharing and calling come from useAuntActions, whose sheet is drawn
 * last.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { AuntListCell } from '../../shared/worker/AuntListCell';
import { useAuntActions } from '../../shared/resume-sharing/useAuntActions';
import type { AuntRecord } from '../../shared/worker/records';
import { getMatchParamInfo } from '../matchParamInfo';
import { useAuntsNearby } from '../../shared/worker/useAuntsNearby';

/** A button's position is also the sort type of the rows. */
const sorts = [
  { title: '更新时间', field: 'updateTime' },
  { title: '录入时间', field: 'addTime' },
  { title: '距离排序', field: 'distance' },
];

/** The workers who fit a lead's demand, recommended ones first. */
export function ClueManageAuntSelect({ navigation, route }: ScreenProps<'ClueManageAuntSelect'>) {
  const { detail } = route.params;
  // Undefined until a tab is tapped. The first tab then looks chosen and the cells get sort type
  // 0, but the query is sorted by recommendFlag alone. A first tap on that tab sets 0 and so adds
  // updateTime to the query.
  const [sort, setSort] = useState<number>();
  const { share, call, shareSheet } = useAuntActions(navigation);
  const open = useLatest(({ id }: AuntRecord) =>
    pageTool.navigate(navigation, 'AuntDetail', { id: id!, goPrePage: true }),
  );

  // A lead without requireParam gives two undefined values. Their keys are then left out of the
  // query below instead of being sent empty.
  const { homeRequire, birthPlace } = detail?.requireParam ?? {};
  // The chosen field stands behind recommendFlag in sortInfos. Tapping 距离排序, for example, sets
  // sort to 2 and appends distance.
  const { pages: workers } = useAuntsNearby(
    {
      jobIntensionsList: (detail?.productList ?? []).map(({ name }) => name ?? ''),
      ...(homeRequire && { homeRequire }),
      ...(birthPlace && { birthPlace }),
      pageSize: 10,
      sortInfos: [
        ...sortBy('recommendFlag'),
        ...(sort === undefined ? [] : sortBy(sorts[sort]!.field)),
      ],
    },
    { loading: '' },
  );

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.sorts}>
        {sorts.map(({ title }, index) => {
          // Compares with 0 while nothing was tapped, whereas onPress compares with the bare sort;
          // that is how a tap on the marked tab can still be a first choice. A second tap on the
          // same tab renews the list.
          const isChosen = index === (sort ?? 0);
          return (
            <TouchableOpacity
              key={title}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen }}
              style={[styles.sort, isChosen && styles.chosen]}
              onPress={() => (index === sort ? workers.renew() : setSort(index))}
            >
              <Text style={[viewStyle.text.body, isChosen && styles.chosenText]}>{title}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <Text style={styles.summary}>
        {`(${getMatchParamInfo(detail)})的匹配结果：${workers.totalCount ?? '--'}个`}
      </Text>
      <PagedRows
        pages={workers}
        gap={space.card}
        renderItem={(aunt) => (
          <AuntListCell
            item={aunt}
            sortType={sort ?? 0}
            onClick={open}
            onShare={share}
            onPhone={call}
          />
        )}
      />
      {shareSheet}
    </View>
  );
}

/**
 * Read by the styles below while the module loads, so it must stand above them. The component uses
 * space too, but only when it renders.
 */
const { text, space, radius, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  sorts: {
    flexDirection: 'row',
    gap: 10,
    padding: space.edge,
    backgroundColor: background.white,
  },
  sort: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  chosen: { backgroundColor: background.mainThemeColor10 },
  chosenText: { color: font.color.main },
  summary: { ...text.note, padding: space.edge },
});
