import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Text } from '../../look/primitives';
import { PublicTabBar } from './PublicTabBar';
import { SearchBar, type SearchBarProps } from './SearchBar';
import { TabView, type TabViewHandle } from './TabView';

const passTime = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

describe('SearchBar', () => {
  const type = (text: string) =>
    act(async () => fireEvent.changeText(screen.getByPlaceholderText(/./), text));

  test('submits the typed text, an empty one too, and tells of every change', async () => {
    const searched = jest.fn();
    const changed = jest.fn();
    render(<SearchBar searchCallback={searched} textChangeCallback={changed} leftText="上海" />);
    fireEvent.press(screen.getByText('搜索'));
    fireEvent(screen.getByPlaceholderText('请输入关键词'), 'focus');
    expect(screen.queryByText('上海')).toBeNull();
    await type('王');
    fireEvent(screen.getByPlaceholderText('请输入关键词'), 'submitEditing');
    expect(screen.getByText('上海')).toBeOnTheScreen();
    expect(searched.mock.calls).toEqual([[''], ['王']]);
    expect(changed.mock.calls).toEqual([['王']]);
  });

  test('"取消" empties the field, also when its text was never searched for', async () => {
    function Screen(props: SearchBarProps) {
      const [value, setValue] = useState<string | null>(null);
      return (
        <SearchBar
          {...props}
          showCancelAction
          value={value}
          searchCallback={setValue}
          rightButtonCallBack={() => setValue(null)}
        />
      );
    }
    render(<Screen />);
    for (const isSearched of [false, true]) {
      expect(screen.getByText('搜索')).toBeOnTheScreen();
      await type('王');
      if (isSearched) fireEvent(screen.getByDisplayValue('王'), 'submitEditing');
      fireEvent.press(screen.getByText('取消'));
      expect(screen.queryByDisplayValue('王')).toBeNull();
    }
  });

  test('a "jump" field submits its value when tapped', () => {
    const searched = jest.fn();
    render(<SearchBar type="jump" value="王" searchCallback={searched} />);
    fireEvent.press(screen.getByText('王'));
    expect(searched).toHaveBeenCalledWith('王');
  });
});

test('a tab view changes pages through its bar and its handle, and builds a lazy page when it is visited', () => {
  jest.useFakeTimers();
  const view = createRef<TabViewHandle>();
  const onChangeTab = jest.fn();
  const built = jest.fn();
  const closed = jest.spyOn(Keyboard, 'dismiss');
  function Page({ name }: { name: string }) {
    useState(() => built(name));
    return <Text>{name}</Text>;
  }
  render(
    <TabView
      ref={view}
      onChangeTab={onChangeTab}
      pages={[
        { title: '一', view: <Page name="第一页" /> },
        { title: '二', view: <Page name="第二页" /> },
        { title: '三', view: <Page name="第三页" />, lazy: true },
      ]}
      renderTabBar={(bar) => <PublicTabBar {...bar} />}
    />,
  );
  expect(screen.queryByText('二')).toBeNull();
  passTime(200);
  expect(built.mock.calls).toEqual([['第一页'], ['第二页']]);
  expect(screen.queryByText('第二页')).toBeNull();

  fireEvent.press(screen.getByText('二'));
  fireEvent.press(screen.getByText('二'));
  expect(screen.getByText('第二页')).toBeOnTheScreen();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('二');
  act(() => view.current!.goToPage(2));
  passTime(300);
  expect(screen.getByText('第三页')).toBeOnTheScreen();
  expect(onChangeTab.mock.calls).toEqual([[1], [2]]);
  expect(built).toHaveBeenCalledTimes(3);
  // Nothing is typed into a covered page.
  expect(closed).toHaveBeenCalledTimes(2);
});
