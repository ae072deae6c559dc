import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../kit/Card';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { openSheet } from '../../../kit/pickers/openSheet';
import { RowArrow } from '../../../kit/RowArrow';
import { useLoad } from '../../../kit/loading/useLoad';
import { useSend } from '../../../kit/sending/useSend';
import { glyphs } from '../../../look/glyphs';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryStatisticsCount } from '../../../shared/student/api';
import { changeState, queryActivities, type ActivityQuery } from '../api';
import { activityStates } from '../followStates';
import type { StudentClueRecord } from '../records';
import { ActivityCard } from './ActivityCard';
import { StudentFigures } from './StudentFigures';

const ALL = -1;
const courseKinds = [
  { text: '全部课程', value: ALL },
  { text: '未购课程', value: 1 },
  { text: '已购课程', value: 2 },
  { text: '免费课程', value: 3 },
  { text: '取消支付', value: 4 },
];
const statesToShow = [{ text: '全部跟进', value: ALL }, ...activityStates];

const wanted = (value: number) => (value === ALL ? undefined : value);

/** The company's students in numbers, and what they have looked at lately. */
export function StudentStatistics({ navigation }: ScreenProps<'OnlineTrainStudent'>) {
  const [filter, setFilter] = useState({ type: ALL, state: ALL });
  /** The ages of the activities count from here. */
  const [readAt, setReadAt] = useState(0);
  const asking = { onlyAfterChange: true, choice: filter };
  const counts = useLoad(queryStatisticsCount, [], { quiet: true, ...asking });
  const pages = usePages(
    { pageSize: 10, type: wanted(filter.type), state: wanted(filter.state) },
    async (query: ActivityQuery) => {
      const answer = await queryActivities(query);
      setReadAt(Date.now());
      return answer;
    },
    { failed: (failure) => `获取学员列表失败,${failure.message}`, ...asking },
  );
  const { send: change } = useSend({
    send: ({ id }: StudentClueRecord, next: number) => changeState(id, next),
    loading: '修改中...',
    done: '修改成功',
    stays: true,
    next: (_, { id }, state) => {
      counts.load();
      pages.change(id, { state });
    },
  });
  const openResume = useLatest(
    ({ auntId }: StudentClueRecord) =>
      auntId &&
      // The host opens this screen alone: the résumé would else end the micro app.
      pageTool.navigate(navigation, 'AuntDetail', { id: auntId, goPrePage: true }),
  );
  const changeStateOf = useLatest((row: StudentClueRecord, next: number) => void change(row, next));

  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        onRefresh={() => {
          if (pages.refresh()) counts.load();
        }}
        header={
          <>
            <Card style={styles.figures}>
              <StudentFigures
                blank=" "
                counts={counts.value}
                onReport={() => pageTool.navigate(navigation, 'StudentCertificate', {})}
              />
            </Card>
            <View style={styles.head}>
              <Text style={text.page}>学员动态</Text>
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={12}
                style={styles.link}
                onPress={() => pageTool.navigate(navigation, 'NotificationSetting')}
              >
                <Text style={text.body}>通知设置</Text>
                <RowArrow size={16} />
              </TouchableOpacity>
            </View>
            <View style={styles.filters}>
              <DropDown
                options={courseKinds}
                value={filter.type}
                onChoose={(type) => setFilter({ ...filter, type })}
              />
              <DropDown
                options={statesToShow}
                value={filter.state}
                onChoose={(state) => setFilter({ ...filter, state })}
              />
            </View>
          </>
        }
        renderItem={(row) => (
          <ActivityCard activity={row} now={readAt} onResume={openResume} onState={changeStateOf} />
        )}
      />
    </View>
  );
}

interface DropDownProps {
  options: { text: string; value: number }[];
  value: number;
  onChoose: (value: number) => void;
}

function DropDown({ options, value, onChoose }: DropDownProps) {
  const chosen = options.find((option) => option.value === value);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={8}
      style={styles.link}
      onPress={() => openSheet(options, value, onChoose)}
    >
      <Text style={text.body}>{chosen?.text}</Text>
      <Icon iconCode={glyphs.triangleDown} style={styles.down} />
    </TouchableOpacity>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  figures: { marginTop: space.edge, padding: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: space.edge,
    paddingHorizontal: space.edge,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  filters: { flexDirection: 'row', gap: 48, paddingTop: space.gap, paddingHorizontal: space.edge },
  down: { fontSize: 12, color: font.color.c666 },
});
