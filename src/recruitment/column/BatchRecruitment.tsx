/*
 * Lets the user mark leads in four lists, one for each state, and puts the marked ones into the
 * recruitment column with one request. Each list has its own pages and marks, but asks for rows
 * only once its tab is wanted; changing tabs merely chooses which list is drawn. The foot counts
 * and sends the marks of the four lists together. After a success the opener is told and the
 * screen is left.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Button } from '../../kit/buttons/Button';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { ClueState } from '../../shared/lead/clueState';
import type { ClueInfo } from '../../shared/lead/records';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { changeColumn, countClues, type ColumnCounts } from './api';
import { OfferedClue } from './OfferedClue';
import { queryClues } from '../../shared/lead/api';

/**
 * The screen calls its list hook once for each index from 0 to 3, so a fifth entry here would need
 * a fifth call there.
 */
const tabs: { title: string; state: ClueState; count: keyof ColumnCounts }[] = [
  { title: '待跟进', state: ClueState.waiting, count: 'unContactNum' },
  { title: '跟进中', state: ClueState.following, count: 'followingNum' },
  { title: '已面试', state: ClueState.interviewed, count: 'interviewedNum' },
  { title: '已失效', state: ClueState.lapsed, count: 'cancelNum' },
];

const footerWords = { loading: '正在加载...', more: '正在加载...' };

/** How long "操作成功" is read. */
const READING = 1500;

/** The leads of one state outside the column, and those of them that are marked. */
function useOffered(state: ClueState, isAsked: boolean) {
  // Ids are held rather than rows, so a mark survives a fresh copy of its lead. An id whose lead
  // is not among the loaded rows stays here but is left out of `chosen`: marks 1, 2, 3 with rows
  // 4, 3, 2 give 3, 2.
  const [marked, setMarked] = useState<Id[]>([]);
  // While the tab is not wanted, false stands in place of a query and no rows are asked for.
  const pages = usePages(
    isAsked && { state, recruitFlag: 0, pageSize: 20, sortInfos: sortBy('recruitTime') },
    queryClues,
    { failed: '查询线索单失败,请稍后重试' },
  );
  // Works on the held marks instead of those of a render, so the function can stay the same and
  // two quick taps both count.
  const flip = useCallback(
    ({ id }: ClueInfo) =>
      setMarked((held) => (held.includes(id) ? held.filter((each) => each !== id) : [...held, id])),
    [],
  );
  return {
    pages,
    /** In the order of the list. */
    chosen: pages.rows.filter(({ id }) => marked.includes(id)).map(({ id }) => id),
    flip,
    // Reaches only the rows loaded so far: with two pages of 20 it marks 40, however many leads
    // the backend has. The earlier marks are replaced, not added to.
    markAll: (isMarked: boolean) => setMarked(isMarked ? pages.rows.map(({ id }) => id) : []),
  };
}

/** Puts many customers' demands into the recruitment column at once. */
export function BatchRecruitment({ navigation, route }: ScreenProps<'BatchRecruitment'>) {
  const counts = useLoad(countClues);
  const [current, setCurrent] = useState(0);
  const [visited, setVisited] = useState<number[]>([]);
  /** Asked for whatever the counts say: the first one, and those that were pulled. */
  const [wanted, setWanted] = useState([0]);
  // Empty while the counts are missing, but 0 for a field that the answer leaves out. The
  // difference matters: an unknown count shows as "--" and lets a visited tab ask, while 0 holds
  // it back.
  const countOf = (index: number) => counts.value && (counts.value[tabs[index]!.count] ?? 0);
  // Without the counts every tab is worth a look.
  const isAsked = (index: number) =>
    wanted.includes(index) || (visited.includes(index) && countOf(index) !== 0);
  // Hooks must run in the same order on every render, so the calls are written out and made
  // whether or not their tab asks.
  const offered = [
    useOffered(tabs[0]!.state, isAsked(0)),
    useOffered(tabs[1]!.state, isAsked(1)),
    useOffered(tabs[2]!.state, isAsked(2)),
    useOffered(tabs[3]!.state, isAsked(3)),
  ];
  const { pages, chosen, flip, markAll } = offered[current]!;
  // Without the first test an empty list would count as all marked, since 0 equals 0.
  const isAllMarked = pages.rows.length > 0 && chosen.length === pages.rows.length;
  // Goes tab by tab, and within a tab by the order of its rows: 20 marks in the first and 1 in the
  // second make 21 ids.
  const ids = offered.flatMap((tab) => tab.chosen);

  const { send } = useSend({
    send: () => changeColumn(ids, 1),
    done: '操作成功',
    failed: '操作失败,请稍后重试',
    next: () => leaveWhenShown(navigation, READING),
    // The opener may have passed no `refresh`; then there is nobody to tell.
    tell: () => route.params.refresh?.(),
  });

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.tabs}>
        {tabs.map(({ title }, index) => {
          const isCurrent = index === current;
          return (
            <TouchableOpacity
              key={title}
              accessibilityRole="tab"
              accessibilityState={{ selected: isCurrent }}
              style={styles.tab}
              onPress={() => {
                setCurrent(index);
                if (!visited.includes(index)) setVisited([...visited, index]);
              }}
            >
              <Text style={[styles.title, isCurrent && styles.currentTitle]}>{title}</Text>
              <Text style={[styles.count, isCurrent && styles.bold]}>{countOf(index) ?? '--'}</Text>
              <View style={[styles.line, isCurrent && styles.currentLine]} />
            </TouchableOpacity>
          );
        })}
      </View>
      <PagedRows
        line
        // Each tab is shown from its top.
        key={current}
        pages={pages}
        footerWords={footerWords}
        onRefresh={() => {
          counts.load();
          // A tab whose count is 0 has no query, and this gives it one whatever the count says.
          // The same index may get in twice, which does no harm to `includes`.
          setWanted([...wanted, current]);
          // The further pages go, and with them what was marked there.
          markAll(false);
          pages.refresh();
        }}
        renderItem={(clue) => (
          <OfferedClue clue={clue} isMarked={chosen.includes(clue.id)} onPress={flip} />
        )}
      />
      <View style={styles.foot}>
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isAllMarked }}
          style={styles.all}
          onPress={() => markAll(!isAllMarked)}
        >
          <ChoiceMark isOn={isAllMarked} />
          <Text style={viewStyle.text.body}>全选</Text>
        </TouchableOpacity>
        <Button
          size="foot"
          title={`已选${ids.length},确认添加至招聘栏`}
          style={styles.confirm}
          onPress={() => void send()}
        />
      </View>
    </View>
  );
}

const { text, space, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: background.white },
  tab: { flex: 1, alignItems: 'center', paddingTop: space.gap },
  title: { ...text.body, color: font.color.c999 },
  currentTitle: { fontWeight: 'bold', color: font.color.main },
  count: { ...text.body, color: font.color.main },
  bold: { fontWeight: 'bold' },
  line: { width: 20, height: 3, marginTop: space.line, borderRadius: 1.5 },
  currentLine: { backgroundColor: font.color.main },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    backgroundColor: background.white,
  },
  all: { flexDirection: 'row', alignItems: 'center', columnGap: space.line, height: 40 },
  confirm: { flex: 1 },
});
