import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { InlineAddSubtractChooseBtn } from './InlineAddSubtractChooseBtn';

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

test.each([
  [{ value: 10, min: 2 }, 10],
  [{ value: 10, min: 2, initFlag: 'any' }, 2],
  [{ value: 0, min: 3 }, 3],
  [{ value: '3', min: null, max: null }, 3],
  [{}, 1],
])('a counter given %j starts at %i, reports it once and counts on', (props, first) => {
  // What an owner's callback gives back means nothing.
  const chooseValue = jest.fn((count: number) => count);
  render(<InlineAddSubtractChooseBtn {...props} chooseValue={chooseValue} />);
  expect(screen.getByText(String(first))).toBeOnTheScreen();
  press('增加');
  expect(chooseValue.mock.calls).toEqual([[first], [first + 1]]);
});

test('a counter steps within its bounds and goes back to the lowest with a new flag', () => {
  const chooseValue = jest.fn();
  const counter = (value: number, initFlag?: number) => (
    <InlineAddSubtractChooseBtn
      value={value}
      min={1}
      max={3}
      initFlag={initFlag}
      chooseValue={chooseValue}
    />
  );
  render(counter(2));
  press('增加');
  press('增加');
  expect(screen.getByText('3')).toBeOnTheScreen();
  screen.rerender(counter(1));
  expect(screen.getByText('3')).toBeOnTheScreen();
  screen.rerender(counter(1, 5));
  press('减少');
  expect(chooseValue.mock.calls).toEqual([[2], [3], [1]]);
});

test('a typed count is reported only within the bounds, and the field falls back to the nearest', () => {
  const chooseValue = jest.fn();
  render(
    <InlineAddSubtractChooseBtn needInput value={5} min={5} max={20} chooseValue={chooseValue} />,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByDisplayValue(/.*/), text);
  type('1');
  type('12');
  type('');
  type('90');
  expect(chooseValue.mock.calls).toEqual([[5], [12]]);
  act(() => {
    fireEvent(screen.getByDisplayValue('90'), 'blur');
  });
  expect(screen.getByDisplayValue('20')).toBeOnTheScreen();
  expect(chooseValue).toHaveBeenLastCalledWith(20);
});
