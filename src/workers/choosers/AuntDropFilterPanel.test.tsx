/*
 * Presses options in one mounted panel while switching it between types and states, and checks
 * which option is marked and which changes come out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AuntDropFilterPanel } from './AuntDropFilterPanel';

test('the panel reports a type or a state, and remembers the last tap of each', () => {
  const onSelectChange = jest.fn();
  const panel = (showType: number, show = true) => (
    <AuntDropFilterPanel
      show={show}
      showType={showType}
      cateList={[{ text: '月嫂', value: 3 }]}
      onSelectChange={onSelectChange}
      onCancel={() => {}}
    />
  );
  const tap = (text: string) => fireEvent.press(screen.getByText(text));
  const marked = () => screen.queryAllByRole('button', { selected: true });

  render(panel(0));
  expect(marked()).toHaveLength(0);
  tap('月嫂');
  tap('全部');
  screen.rerender(panel(1));
  expect(marked()).toHaveLength(0);
  tap('黑名单');
  tap('全部');
  tap('休假');
  // Hidden, the panel draws nothing but stays mounted, so 全部, the last type tapped, is marked on
  // return. 休假 was tapped among the states and must not show here.
  screen.rerender(panel(0, false));
  expect(screen.toJSON()).toBeNull();
  screen.rerender(panel(0));
  expect(marked()).toEqual([screen.getByRole('button', { name: '全部' })]);
  // A call has one argument, so flat() yields the changes themselves in tap order.
  expect(onSelectChange.mock.calls.flat()).toEqual([
    { jobIntensionsList: ['月嫂'] },
    { jobIntensionsList: [] },
    { jobStatus: '黑名单' },
    { jobStatus: '' },
    { jobStatus: '休假' },
  ]);
});
