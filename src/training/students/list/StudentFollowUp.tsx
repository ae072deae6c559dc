import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchJumpBar } from '../../../kit/bars/SearchJumpBar';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { useBackKey } from '../../../kit/leaving/useBackKey';
import { useHeaderButton } from '../../../kit/bars/useHeaderButton';
import { useLoad } from '../../../kit/loading/useLoad';
import { glyphs } from '../../../look/glyphs';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { isEmpty } from '../../../services/values/checks';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { SortInfo } from '../../../services/request/page';
import { queryStatisticsCount } from '../../../shared/student/api';
import { countFollowUps, queryFollowUps, type FollowUpFilter } from '../api';
import { fromRows, useFollowPanel } from '../follow/useFollowPanel';
import { followStates } from '../followStates';
import type { StudentRow } from '../records';
import { StudentFigures } from '../statistics/StudentFigures';
import { FollowSortChooser, usualSort } from './FollowSortChooser';
import { StudentFollowCell } from './StudentFollowCell';

const headerButtons = [
  { glyph: glyphs.settings, label: '通知设置' },
  { glyph: glyphs.plus, label: '新增线索' },
];

/** The company's students as leads, by how far they have been followed up. */
export function StudentFollowUp({ navigation, route }: ScreenProps<'StudentFollowUp'>) {
  const [filter, setFilter] = useState<FollowUpFilter>({
    courseId: route.params.courseId,
    followState: followStates[0]!.value,
    sortInfos: usualSort,
  });
  const [sort, setSort] = useState<SortInfo>();
  const [isSorting, setSorting] = useState(false);
  useBackKey(navigation, () => setSorting(false), isSorting);

  const pages = usePages({ pageSize: 10, ...filter }, queryFollowUps, {
    failed: '获取列表数据失败',
    choice: filter,
  });
  const { label, source, followUserId } = filter;
  const counts = useLoad(countFollowUps, [filter], {
    choice: filter,
    keepsValue: [label, source, followUserId],
  });
  const students = useLoad(queryStatisticsCount, [], { quiet: true, choice: filter });
  const reload = useLatest(() => {
    pages.renew();
    counts.load();
    students.load();
  });
  const show = useLatest((change: Partial<FollowUpFilter>) => setFilter({ ...filter, ...change }));

  const { write, followPanel } = useFollowPanel(({ id }, { followState }) => {
    // At once, or the next tap at the top would write about the same student again. A list that
    // is asked at once may not know of it yet, and would bring her back.
    if (id && followState !== filter.followState) pages.remove(id);
    else reload();
  }, fromRows(pages));
  const open = useLatest(
    ({ studentId: id }: StudentRow) =>
      id && pageTool.navigate(navigation, 'StudentFollowUpDetails', { id }),
  );
  const follow = useLatest(write);

  useHeaderButton(navigation, headerButtons, viewStyle.font.color.c333, (index) =>
    pageTool.navigate(navigation, index ? 'StudentFollowUpAdd' : 'NotificationSetting'),
  );
  const openFilter = () =>
    pageTool.navigate(navigation, 'StudentFollowUpFilter', {
      filter: { label, source, followUserId },
      callback: (chosen) =>
        show({
          label: chosen.label,
          source: chosen.source,
          followUserId: chosen.followUserId,
        }),
    });
  const isFiltered = [label, source, followUserId].some((value) => !isEmpty(value));

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.head}>
        <StudentFigures
          counts={students.value}
          onReport={() =>
            pageTool.navigate(navigation, 'StudentCertificate', { loadSubmitState: 1 })
          }
        />
      </View>
      <View style={styles.tools}>
        <Tool text="筛选" isOn={isFiltered} onPress={openFilter} />
        <Tool text="排序" isOn={!!sort} isOpen={isSorting} onPress={() => setSorting(!isSorting)} />
        <SearchJumpBar
          placeholder="请输入姓名或手机号"
          style={styles.search}
          searchBarStyle={styles.field}
          onPress={() => pageTool.navigate(navigation, 'StudentCountSearch')}
        />
      </View>
      <View style={styles.below}>
        <View style={styles.states}>
          {followStates.map(({ value, text: name, count }) => {
            const isChosen = value === filter.followState;
            return (
              <TouchableOpacity
                key={value}
                accessibilityRole="tab"
                accessibilityState={{ selected: isChosen }}
                hitSlop={{ top: 6, bottom: 6 }}
                style={[styles.state, isChosen && styles.chosenState]}
                onPress={() => show({ followState: value })}
              >
                <Text
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={[styles.stateText, isChosen && styles.on]}
                >
                  {`${name}(${counts.value ? (counts.value[count] ?? 0) : '--'})`}
                </Text>
              </TouchableOpacity>
            );
          })}
        </View>
        <PagedRows
          pages={pages}
          onRefresh={reload}
          emptyText="暂无学员信息"
          renderItem={(student) => (
            <StudentFollowCell item={student} onClick={open} onFollow={follow} />
          )}
        />
        <FollowSortChooser
          show={isSorting}
          selectValue={sort}
          onSelect={(chosen) => {
            setSorting(false);
            setSort(chosen);
            show({ sortInfos: [chosen] });
          }}
          onCancel={() => setSorting(false)}
        />
      </View>
      {followPanel}
    </View>
  );
}

interface ToolProps {
  text: string;
  isOn: boolean;
  isOpen?: boolean;
  onPress: () => void;
}

const Tool = ({ text: name, isOn, isOpen, onPress }: ToolProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.tool} onPress={onPress}>
    <Text style={[text.body, isOn && styles.on]}>{name}</Text>
    <Icon
      iconCode={isOpen ? glyphs.triangleUp : glyphs.triangleDown}
      style={[styles.toolGlyph, isOn && styles.on]}
    />
  </TouchableOpacity>
);

const { text, space, grey, font, background } = viewStyle;
const TOOLS = 48;
const STATE = 28;

const styles = StyleSheet.create({
  head: { backgroundColor: background.white },
  tools: {
    flexDirection: 'row',
    alignItems: 'center',
    height: TOOLS,
    marginTop: space.block,
    paddingLeft: space.edge,
    backgroundColor: background.white,
  },
  tool: { flexDirection: 'row', alignItems: 'center', gap: 2, height: TOOLS, marginRight: 16 },
  toolGlyph: { fontSize: 12, color: font.color.c333 },
  on: { color: font.color.main },
  search: { flex: 1 },
  field: { marginLeft: 0, marginRight: space.edge, borderRadius: 14, backgroundColor: grey.page },
  below: { flex: 1 },
  states: {
    flexDirection: 'row',
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap,
    backgroundColor: background.white,
  },
  state: {
    flex: 1,
    height: STATE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: STATE / 2,
    backgroundColor: grey.page,
  },
  chosenState: { backgroundColor: background.mainThemeColor10 },
  stateText: { ...text.note, color: font.color.c333 },
});
