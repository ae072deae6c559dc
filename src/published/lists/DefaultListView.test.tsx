/*
 * Runs the paged list against an owner played by a mock: the list asks pages through `loadData`,
 * and the tests answer by hand through `setData`. `show` draws the list and gives the helpers for
 * this, so a test reads as a sequence of questions, answers and looks at the rows or texts on
 * screen. Row draws are counted in a map that the tests share and that is emptied before each of
 * them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { Text } from '../../look/primitives';
import { DefaultListView, type DefaultListViewProps } from './DefaultListView';
import type { DefaultListViewHandle } from './listProtocol';

interface Row {
  id: number;
  name?: string;
}

const rows = (first: number, count: number): Row[] =>
  Array.from({ length: count }, (_, index) => ({ id: first + index }));

/**
 * Draws per row id since the last emptying; an id missing here was not drawn at all.
 */
const drawings = new Map<number, number>();
function Drawn({ row }: { row: Row }) {
  drawings.set(row.id, (drawings.get(row.id) ?? 0) + 1);
  return <Text>{row.name ?? `第${row.id}行`}</Text>;
}
/**
 * Reading empties the counts, so the next call gives only the draws made in between.
 */
const drawnSince = () => {
  const counts = Object.fromEntries(drawings);
  drawings.clear();
  return counts;
};

/**
 * Props given here stay for the whole test; those given to `drawAgain` hold for that one draw and
 * win over them.
 */
function show(props: Partial<DefaultListViewProps<Row>> = {}) {
  const list = createRef<DefaultListViewHandle<Row>>();
  const loadData = jest.fn();
  const view = (more: Partial<DefaultListViewProps<Row>> = {}) => (
    <DefaultListView<Row>
      ref={list}
      loadData={loadData}
      renderItem={(row) => <Drawn row={row} />}
      {...props}
      {...more}
    />
  );
  const { rerender } = render(view());
  // Also removes the calls from the mock, so a look sees only the pages asked since the last one.
  // Called without using its result, it just discards them.
  const asked = () => loadData.mock.calls.splice(0).map(([page]) => page);
  // The handle stays the same object as long as the list is mounted, so reading it once after the
  // first draw is enough.
  return {
    list: list.current!,
    asked,
    answer: (...answer: Parameters<DefaultListViewHandle<Row>['setData']>) =>
      act(() => list.current!.setData(...answer)),
    reachEnd: () => act(() => list.current!.onEndReached()),
    drawAgain: (more?: Partial<DefaultListViewProps<Row>>) => rerender(view(more)),
  };
}

const ids = (list: DefaultListViewHandle<Row>) => list.state.dataSource.map(({ id }) => id);
const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

beforeEach(() => drawings.clear());
afterEach(() => jest.useRealTimers());

test('pages follow each other until one comes empty', () => {
  const { list, asked, answer, reachEnd } = show();
  expect(asked()).toEqual([0]);
  expect(isRefreshing()).toBe(true);
  expect(screen.queryByText('暂无数据')).toBeNull();
  // The first refresh is still unanswered, so neither the end nor another refresh may ask
  // anything.
  reachEnd();
  act(() => list.onRefresh());
  expect(asked()).toEqual([]);

  answer(rows(0, 10), 0);
  expect(isRefreshing()).toBe(false);
  screen.getByText('已经到头了~');
  act(() => list.onRefresh());
  screen.getByText('已经到头了~');
  answer(rows(0, 10), 0);
  asked();
  reachEnd();
  // `loadMoring` is set by the call before, so page 1 is asked once.
  reachEnd();
  expect(asked()).toEqual([1]);
  screen.getByText('正在加载更多数据...');

  // A failed page does not count as held: the next end asks page 1 again, not page 2.
  answer(undefined, 1);
  expect(ids(list)).toHaveLength(10);
  reachEnd();
  expect(asked()).toEqual([1]);

  answer(rows(10, 7), '1');
  reachEnd();
  expect(asked()).toEqual([2]);
  // Without a page number the answer is taken for the page awaited, here 2.
  answer(rows(17, 3));
  reachEnd();
  expect(asked()).toEqual([3]);
  answer([], 3);
  reachEnd();
  expect(asked()).toEqual([]);
  expect(ids(list)).toHaveLength(20);
});

test('a known total ends paging without a request', () => {
  const { asked, answer, reachEnd } = show();
  asked();
  answer(rows(0, 10), 0, 17);
  screen.getByText('上拉可加载更多数据...');
  reachEnd();
  answer(rows(10, 7), 1, 17);
  expect(asked()).toEqual([1]);
  // With 17 of 17 rows held, the list answers page 2 to itself with no rows instead of calling
  // `loadData`.
  reachEnd();
  expect(asked()).toEqual([]);
  screen.getByText('已经到头了~');
});

test('rows that leave room on the screen bring the next page at once', () => {
  jest.useFakeTimers();
  const { asked, answer } = show();
  const scrollView = screen.UNSAFE_getByType(ScrollView);
  // Nothing is laid out in a test, so these events tell the list its heights: 600 of content in a
  // window of 800 leaves room.
  fireEvent(scrollView, 'layout', { nativeEvent: { layout: { width: 390, height: 800 } } });
  answer(rows(0, 10), 0);
  fireEvent(scrollView, 'contentSizeChange', 390, 600);
  asked();
  act(() => jest.runOnlyPendingTimers());
  expect(asked()).toEqual([1]);
  // A failed page must not be asked again by itself, or content this short would keep asking for
  // as long as the failure lasts.
  answer(null, 1);
  act(() => jest.runOnlyPendingTimers());
  expect(asked()).toEqual([]);
});

test('a failed first page offers to try again, an empty one says so', () => {
  const { asked, answer, reachEnd } = show();
  answer(undefined, '0');
  screen.getByText('网络连接异常\n别紧张，试试看刷新页面~');
  // Without rows the end asks nothing; the one 0 comes from the first draw.
  reachEnd();
  expect(asked()).toEqual([0]);
  fireEvent.press(screen.getByText('刷新'));
  expect(asked()).toEqual([0]);
  expect(isRefreshing()).toBe(true);
  answer([], 0);
  screen.getByText('暂无数据');
  expect(screen.queryByText('刷新')).toBeNull();
});

test('an owner who does not answer is asked once more', () => {
  jest.useFakeTimers();
  const { asked, answer } = show();
  expect(asked()).toEqual([0]);
  // The refresh still hangs, and `onRefresh` alone would be refused. The button works because the
  // list is cleaned first, which drops the waiting refresh.
  act(() => jest.advanceTimersByTime(10_000));
  fireEvent.press(screen.getByText('刷新'));
  expect(asked()).toEqual([0]);
  expect(isRefreshing()).toBe(true);
  answer(rows(0, 3), 0);
  // The late answer to the first question replaces the rows, as page 0 does, so there are three
  // and not six.
  answer(rows(0, 3), 0);
  expect(screen.getAllByText(/^第/)).toHaveLength(3);
});

test('a page that a refresh has overtaken is dropped', () => {
  const { list, answer, reachEnd } = show();
  answer(rows(0, 10), 0);
  reachEnd();
  answer(rows(10, 10), 1);
  reachEnd();
  act(() => list.onRefresh());
  // Dropped because the refresh awaits page 0. The same answer further down is dropped because
  // page 0 is then held and only page 1 could follow it.
  answer(rows(20, 10), 2);
  expect(isRefreshing()).toBe(true);
  answer(rows(100, 10), 0);
  answer(rows(20, 10), 2);
  expect(list.state.dataSource).toEqual(rows(100, 10));
});

test('rows of a later page stand beside others of the same id, and the same row once', () => {
  const { list, answer } = show();
  answer([{ id: 1, name: '上午' }], 0);
  // The first record equals the one held and is left out; the second shares only its id and stays.
  answer(
    [
      { id: 1, name: '上午' },
      { id: 1, name: '下午' },
    ],
    1,
  );
  expect(list.state.dataSource.map(({ name }) => name)).toEqual(['上午', '下午']);
});

test('a refresh ends by its answer, also where the back end counts its pages from 1', () => {
  const { list, asked, answer, reachEnd } = show();
  // While the refresh waits, page 1 passes as its answer, and counting goes on from there: the
  // next end asks 2.
  answer(rows(0, 10), 1);
  act(() => list.onRefresh());
  answer(rows(5, 10), 1);
  expect(isRefreshing()).toBe(false);
  expect(list.state.dataSource).toEqual(rows(5, 10));
  reachEnd();
  expect(asked()).toEqual([0, 0, 2]);
});

test('a partial reload replaces what the remembered row needs', () => {
  const { list, asked, answer, reachEnd } = show();
  const fill = () => {
    act(() => list.cleanListView());
    answer(rows(0, 10), 0);
    answer(rows(10, 10), 1);
    answer(rows(20, 10), 2);
    asked();
  };
  // With the default of ten rows a page, index 23 lies on page 2 and index 14 on page 1.
  const reload = (index: number) => {
    fill();
    act(() => {
      list.operationItemIndex(index);
      list.partialRefresh();
    });
    expect(isRefreshing()).toBe(false);
    return asked();
  };

  expect(reload(23)).toEqual([2]);
  // The last page is replaced as a whole: 20 rows stay before it and 4 come.
  answer(rows(20, 4), 2);
  expect(ids(list)).toHaveLength(24);

  expect(reload(14)).toEqual([1]);
  reachEnd();
  expect(asked()).toEqual([3]);
  // Page 3 was asked during the partial reload and is added as usual, since its number is not the
  // one being reloaded.
  answer(rows(30, 5), 3);
  // For a page in the middle only the remembered row is taken: 14 % 10 = 4, the fifth of the
  // answer. The ids from 90 on must not show up.
  answer([...rows(90, 4), { id: 14, name: '新' }, ...rows(95, 5)], 1);
  expect(list.state.dataSource[14]!.name).toBe('新');
  expect(ids(list)).toEqual(rows(0, 35).map(({ id }) => id));

  expect(reload(14)).toEqual([1]);
  // The fifth row here has id 15 instead of 14, so the pages have shifted and the list starts over
  // from page 0.
  answer(rows(11, 10), 1);
  expect(asked()).toEqual([0]);
  expect(isRefreshing()).toBe(true);
  answer(rows(1, 10), 0);
  expect(ids(list)).toHaveLength(10);

  expect(reload(3)).toEqual([0]);
  // A failed reload keeps all 30 rows and the remembered index 3, so the next `partialRefresh`
  // asks page 0 again. Its success leaves that page alone.
  answer(null, 0);
  expect(ids(list)).toHaveLength(30);
  act(() => list.partialRefresh());
  answer(rows(0, 10), 0);
  expect([ids(list).length, list.state.pageNum]).toEqual([10, 0]);
});

test('among 5,000 rows only those that changed are drawn again', () => {
  jest.useFakeTimers();
  // A cell of 59 and a separator of 1 make 60 a row, on which the positions below rest.
  const { list, answer, drawAgain } = show({ cellHeight: 59, showItemSeparator: { heigth: 1 } });
  const scrollView = screen.UNSAFE_getByType(ScrollView);
  const scroll = (y: number) =>
    fireEvent.scroll(scrollView, {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: 5000 * 60 },
        layoutMeasurement: { width: 390, height: 800 },
      },
    });
  answer(rows(0, 5000), 0, 5100);
  fireEvent(scrollView, 'layout', { nativeEvent: { layout: { width: 390, height: 800 } } });
  fireEvent(scrollView, 'contentSizeChange', 390, 5000 * 60);
  for (let y = 0; y < 60_000; y += 400) {
    scroll(y);
    act(() => jest.advanceTimersByTime(100));
    // At y = 400 the first whole row is 7, and the 13th from there ends at 20 * 60 = 1200, the
    // lower edge of the window.
    const visible = rows(Math.ceil(y / 60), 13);
    expect(visible.filter(({ id }) => !drawings.has(id))).toEqual([]);
  }
  expect(Math.max(...drawings.values())).toBe(1);
  // The way down passes about 1,000 rows; the limit leaves room for those drawn ahead, not for all
  // 5,000.
  expect(drawings.size).toBeLessThan(1200);

  drawnSince();
  // This draw brings a new `renderItem` function, and the answer adds rows far below the window;
  // neither may draw a row.
  drawAgain();
  answer(rows(5000, 100), 1, 5100);
  act(() => jest.runOnlyPendingTimers());
  expect(drawnSince()).toEqual({});

  act(() => list.reloadData({ id: 1000, name: '改' }, 1000));
  expect(drawnSince()).toEqual({ 1000: 1 });
  // The records are the same, but a changed `extraData` draws the mounted rows again.
  drawAgain({ extraData: 1 });
  expect(Object.keys(drawnSince()).length).toBeGreaterThan(13);
});

test('an owner may hold the rows itself', () => {
  const { list, asked, reachEnd, drawAgain } = show({
    useExternalSource: true,
    dataSource: { data: null, pageNum: 0 },
  });
  screen.getByText('暂无数据');
  drawAgain({ dataSource: { data: rows(0, 3), pageNum: 0 } });
  expect(asked()).toEqual([0]);
  const grown = { data: rows(0, 6), pageNum: 1 };
  drawAgain({ dataSource: { data: rows(0, 3), pageNum: 0 } });
  expect(isRefreshing()).toBe(false);
  reachEnd();
  expect(asked()).toEqual([1]);
  drawAgain({ dataSource: grown });
  // The same array in a new wrapper is no new answer: page 2 is still asked afterwards.
  drawAgain({ dataSource: { ...grown } });
  expect(ids(list)).toHaveLength(6);
  reachEnd();
  expect(asked()).toEqual([2]);
  // A new array that holds no more rows than before; after it the end asks nothing.
  drawAgain({ dataSource: { data: rows(0, 6), pageNum: 1 } });
  reachEnd();
  expect(asked()).toEqual([]);
});
