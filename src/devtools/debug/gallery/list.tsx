/*
 * Supplies gallery samples for the list components, fed with generated workers instead of a
 * server. Loaders slice or generate rows by page number and answer after a delay, so loading,
 * filtering, failure and retry can be watched. The scrolling lists are wrapped by opened, which
 * shows them in a layer above the gallery; the empty views are drawn in place.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { PagedRows } from '../../../kit/list/PagedRows';
import { LETTER_ROW, LetterList } from '../../../kit/list/LetterList';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { NoDataView } from '../../../kit/list/NoDataView';
import { allOf, usePages } from '../../../kit/list/usePages';
import type { ListScroller } from '../../../kit/list/useListScroller';
import {
  DefaultSectionListView,
  type DefaultSectionListViewHandle,
} from '../../../published/lists/DefaultSectionListView';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';
import { Failure } from '../../../services/failure';

interface Worker {
  id: number;
  name: string;
  skill: string;
}

const skills = ['月嫂', '育儿嫂', '住家保姆', '钟点工'];
/**
 * Name and skill depend on the id alone, so a row looks the same whichever page produced it. For
 * workers(10, 1), 10 % 6 = 4 picks 陈 and 10 % 4 = 2 picks 住家保姆, which gives 陈阿姨 11 with id 10.
 */
const workers = (first: number, count: number): Worker[] =>
  Array.from({ length: count }, (_, index) => ({
    id: first + index,
    name: `${'王李张刘陈杨'[(first + index) % 6]}阿姨 ${first + index + 1}`,
    skill: skills[(first + index) % skills.length]!,
  }));

/**
 * Resolves with the given answer after the delay and never rejects. The comma after the type
 * parameter keeps the TSX parser from reading it as a tag.
 */
const after = <T,>(milliseconds: number, answer: T) =>
  new Promise<T>((resolve) => setTimeout(() => resolve(answer), milliseconds));

const letters = [...'ABCDEF'];

/**
 * Defined once at module level, so lists get the same function on every render.
 */
const drawWorker = (worker: Worker) => <WorkerRow worker={worker} />;

function WorkerRow({ worker }: { worker: Worker }) {
  return (
    <View style={styles.row}>
      <Text style={styles.name} numberOfLines={1}>
        {worker.name}
      </Text>
      <Text style={styles.skill} numberOfLines={1}>
        {worker.skill}
      </Text>
    </View>
  );
}

/** Lists scroll on their own, so each opens above the gallery. */
function Opened({ children }: { children: ReactNode }) {
  // The close button and the layer's own onClose both clear this flag.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity style={styles.open} onPress={() => setOpen(true)}>
        <Text style={styles.openText}>打开</Text>
      </TouchableOpacity>
      <Layer visible={isOpen} animation="slide" onClose={() => setOpen(false)}>
        <View style={styles.page}>
          {children}
          <TouchableOpacity style={styles.close} onPress={() => setOpen(false)}>
            <Text style={styles.openText}>关闭</Text>
          </TouchableOpacity>
        </View>
      </Layer>
    </>
  );
}

const TOTAL = 35;

function FilteredList() {
  // Undefined means no filter. It is also the first choice in the filter row, where it is labelled
  // 全部.
  const [skill, setSkill] = useState<string>();
  // The skill is both part of the query given to usePages and read from the closure by the loader.
  const pages = usePages({ skill }, ({ pageNum }: { pageNum: number; skill?: string }) => {
    const all = workers(0, TOTAL).filter((worker) => !skill || worker.skill === skill);
    // Pages count from 0 and hold ten rows. Without a filter, page 3 is slice(30, 40) of 35
    // workers and returns the last five; a page beyond the end is empty.
    const dataList = all.slice(pageNum * 10, pageNum * 10 + 10);
    // The total is counted after filtering: 月嫂 matches ids 0, 4 and so on up to 32, so it is 9
    // rather than 35.
    return after(1200, { dataList, totalCount: all.length });
  });
  return (
    <>
      <View style={styles.filters}>
        {[undefined, ...skills].map((choice) => (
          <TouchableOpacity key={choice ?? ''} onPress={() => setSkill(choice)}>
            <Text style={[styles.filter, choice === skill && styles.chosen]}>
              {choice ?? '全部'}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <PagedRows line pages={pages} renderItem={drawWorker} />
    </>
  );
}

function FailingList() {
  // A ref, because counting must survive renders without causing one.
  const tries = useRef(0);
  const pages = usePages({}, async ({ pageNum }) => {
    tries.current += 1;
    // Odd tries fail: the first load fails, the retry succeeds, and the load after that fails
    // again. It is decided before the wait, so another call raising the counter meanwhile cannot
    // change this one's outcome.
    const fails = tries.current % 2 === 1;
    await after(800, null);
    if (fails) throw new Failure('网络差，请稍后再试');
    // Ten rows come back for any page and no total is given, so this data has no end of its own.
    return { dataList: workers(pageNum * 10, 10) };
  });
  return <PagedRows line pages={pages} renderItem={drawWorker} />;
}

/**
 * Built once when the module loads, so renders of LongList reuse the same 5000 rows.
 */
const manyWorkers = allOf(workers(0, 5000));

function LongList() {
  // The buttons jump to the first, a middle and the last row; 4999 is the highest valid index,
  // labelled 5000. The cellHeight below repeats the row height of 52 in the styles, so change the
  // two together.
  const list = useRef<ListScroller>(null);
  return (
    <>
      <View style={styles.filters}>
        {[0, 2500, 4999].map((index) => (
          <TouchableOpacity key={index} onPress={() => list.current?.toIndex(index, false)}>
            <Text style={styles.filter}>第 {index + 1} 行</Text>
          </TouchableOpacity>
        ))}
      </View>
      <PagedRows line ref={list} pages={manyWorkers} cellHeight={52} renderItem={drawWorker} />
    </>
  );
}

/**
 * Page 0 has plain titles, while page 1 has 今天（第 2 页） and so on. Each page uses 18 ids starting at
 * page * 30, that is 0 to 17 and then 30 to 47, so ids do not repeat between pages.
 */
const days = (page: number) =>
  ['今天', '昨天', '更早'].map((title, index) => ({
    title: page ? `${title}（第 ${page + 1} 页）` : title,
    data: workers(page * 30 + index * 6, 6),
  }));

function Sections() {
  const list = useRef<DefaultSectionListViewHandle<ReturnType<typeof days>[0]>>(null);
  const loadData = async (page: number) => {
    await after(600, null);
    // Data is pushed through the handle instead of returned. Pages 0 to 2 have sections and later
    // ones are empty. If the list has gone during the wait, the optional call does nothing.
    list.current?.setData(page < 3 ? days(page) : [], page);
  };
  return (
    <DefaultSectionListView
      ref={list}
      loadData={loadData}
      renderItem={drawWorker}
      renderSectionHeader={({ title }) => <Text style={styles.section}>{title}</Text>}
    />
  );
}

/**
 * The list element is created when the module loads, but it is a mere description; its state
 * begins when React mounts it. Elements passed here must not read styles directly, since that
 * constant is initialised further down. Reading it inside callbacks such as renderItem is fine.
 */
const opened = (list: ReactNode) => () => <Opened>{list}</Opened>;
const press = () => {};

/**
 * The two-column sample has nine workers, which leaves the last row half filled. LetterList gets
 * five workers per letter, ids 0 to 4 for A up to 25 to 29 for F, and its section titles come from
 * the same array as its letters.
 */
export const listSamples: Sample[] = [
  { title: 'PagedRows 分页与筛选', render: opened(<FilteredList />) },
  { title: 'PagedRows 加载失败后重试', render: opened(<FailingList />) },
  { title: 'PagedRows 5000 行', render: opened(<LongList />) },
  {
    title: 'PagedRows 两列',
    render: opened(
      <PagedRows
        pages={allOf(workers(0, 9))}
        numColumns={2}
        renderItem={(worker) => (
          <View style={styles.cell}>
            <WorkerRow worker={worker} />
          </View>
        )}
      />,
    ),
  },
  { title: 'DefaultSectionListView', render: opened(<Sections />) },
  {
    title: 'LetterList',
    render: opened(
      <LetterList
        sections={letters.map((title, index) => ({ title, data: workers(index * 5, 5) }))}
        letters={letters}
        renderRow={(worker) => <View style={styles.letterRow}>{drawWorker(worker)}</View>}
      />,
    ),
  },
  { title: 'ListEmptyView 暂无数据', render: () => <ListEmptyView /> },
  {
    title: 'ListEmptyView 加载失败',
    render: () => (
      <ListEmptyView
        emptyType="errorData"
        errDataButtons={[
          { title: '刷新', action: press, bgColor: viewStyle.font.color.main },
          { title: '返回首页看看其他内容', action: press, bgColor: viewStyle.background.orange },
        ]}
      />
    ),
  },
  {
    title: 'NoDataView 长文字',
    render: () => (
      <NoDataView content="这里还没有任何面试记录，您可以先到客户详情里为客户匹配合适的家政员，再来安排面试" />
    ),
  },
];

const { font, background, border } = viewStyle;

/**
 * The letter row takes its height from LETTER_ROW, which LetterList exports, and the cell width of
 * 50% goes with numColumns={2}. The close button adds the bottom safe height to its padding to
 * keep its text above that area.
 */
const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: background.white,
  },
  letterRow: { height: LETTER_ROW, paddingRight: 16, backgroundColor: background.white },
  name: { flexShrink: 1, fontSize: font.size.size16, color: font.color.c333 },
  skill: { flexShrink: 0, marginLeft: 12, fontSize: font.size.size14, color: font.color.c999 },
  cell: { width: '50%', padding: 5 },
  section: {
    padding: 10,
    paddingHorizontal: 16,
    fontSize: font.size.size14,
    color: font.color.c666,
    backgroundColor: background.default,
  },
  page: { flex: 1, paddingTop: 40, backgroundColor: background.default },
  filters: { flexDirection: 'row', justifyContent: 'space-around', padding: 12 },
  filter: { fontSize: font.size.size14, color: font.color.c666 },
  chosen: { color: font.color.main, fontWeight: 'bold' },
  open: { alignItems: 'center', padding: 12, backgroundColor: background.white },
  openText: { fontSize: font.size.size16, color: font.color.main },
  close: {
    alignItems: 'center',
    paddingTop: 14,
    paddingBottom: 14 + viewStyle.bottomSafeHeight,
    borderTopWidth: border.size.small,
    borderTopColor: border.color.E0E0E0,
    backgroundColor: background.white,
  },
});
