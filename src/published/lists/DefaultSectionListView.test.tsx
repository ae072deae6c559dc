/*
 * Tests the sectioned list through its handle, from the delayed first question to paging, the end
 * and a failure, and checks separately the places computed from fixed heights.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from '../../look/primitives';
import { DefaultSectionListView } from './DefaultSectionListView';
import type { DefaultSectionListViewHandle } from './sectionProtocol';
import { sectionLayout } from '../../kit/list/sectionLayout';

interface Day {
  title: string;
  data: string[];
}

afterEach(() => jest.useRealTimers());

test('sections are asked after a moment and paged like rows', () => {
  jest.useFakeTimers();
  const list = createRef<DefaultSectionListViewHandle<Day>>();
  const loadData = jest.fn();
  const press = jest.fn();
  render(
    <DefaultSectionListView<string, Day>
      ref={list}
      loadData={loadData}
      onPressItem={press}
      renderItem={(row) => <Text>{row}</Text>}
      renderSectionHeader={({ title }) => <Text>{title}</Text>}
    />,
  );
  // Before the first page has been asked, reaching the end must not ask for a second one.
  act(() => list.current!.onEndReached());
  expect(loadData).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  expect(loadData).toHaveBeenLastCalledWith(0);

  const today = { title: '今天', data: ['王阿姨', '李阿姨'] };
  const yesterday = { title: '昨天', data: ['张阿姨'] };
  act(() => list.current!.setData([today], 0));
  act(() => list.current!.onEndReached());
  expect(loadData).toHaveBeenLastCalledWith(1);
  screen.getByText('正在加载更多数据...');
  act(() => list.current!.setData([yesterday], 1));
  // The index counts within the section: 张阿姨 is the third row in all, but 0 in hers.
  fireEvent.press(screen.getByText('张阿姨'));
  expect(press).toHaveBeenCalledWith('张阿姨', 0, yesterday);

  act(() => list.current!.setData([], 2));
  screen.getByText('😭没有更多数据了...');
  // Index 9 lies beyond the two sections held, so the new one is put at the end without a hole.
  act(() => list.current!.reloadSectionData({ title: '前天', data: [] }, 9));
  expect(list.current!.state.dataSource.map(({ title }) => title)).toEqual([
    '今天',
    '昨天',
    '前天',
  ]);

  // A failure is no end.
  act(() => list.current!.onRefresh());
  act(() => list.current!.setData(null, 0));
  screen.getByText(/^网络连接异常/);
  expect(screen.queryByText('😭没有更多数据了...')).toBeNull();
});

// Each section gives a header, its rows and a footer, here of length 0. The separator of 1 belongs
// to a row that another follows: the first row starts at 100 + 30 = 130 and is 51 long, the second
// starts at 181 and is 50 long.
test('fixed heights place every header, row and footer', () => {
  const heights = { itemHeight: 50, sectionHeaderHeight: 30, listHeaderHeight: 100 };
  const places = sectionLayout([{ data: [1, 2] }, { data: [3] }], heights, 1);
  expect(places.map(({ offset }) => offset)).toEqual([100, 130, 181, 231, 231, 261, 311]);
  expect(places.map(({ length }) => length)).toEqual([30, 51, 50, 0, 30, 50, 0]);
});
