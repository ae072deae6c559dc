/*
 * Checks the counter through its buttons and its field, with the calls of `chooseValue` as the
 * record of what its owner learns. The expected lists hold the calls in order, the one after the
 * first draw included, so a report too many fails as surely as a missing one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { toasts } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import { InlineAddSubtractChooseBtn } from './InlineAddSubtractChooseBtn';

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

// A flag given at first beats the value, so 10 becomes 2. A value of 0 or none falls back to
// `min`, and a `min` of null counts as 1.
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
  // The count is at its `max` of 3, so this press is refused and reports nothing.
  press('增加');
  expect(screen.getByText('3')).toBeOnTheScreen();
  screen.rerender(counter(1));
  expect(screen.getByText('3')).toBeOnTheScreen();
  // The new flag sets the count to 1, the `min`, and that is reported; the press on minus after it
  // changes nothing.
  screen.rerender(counter(1, 5));
  press('减少');
  expect(chooseValue.mock.calls).toEqual([[2], [3], [1]]);
});

test('a typed count is reported as it is, and refused in words outside the bounds', () => {
  startPhone('android');
  const chooseValue = jest.fn();
  render(<InlineAddSubtractChooseBtn needInput value={20} min={20} chooseValue={chooseValue} />);
  // Looked up anew at each use, so that the props read are those of the latest draw.
  const field = () => screen.getByLabelText('数量');
  const leave = () => {
    jest.advanceTimersByTime(0);
    fireEvent(field(), 'blur');
  };
  ['1', '12', '120'].forEach((text) => fireEvent.changeText(field(), text));
  leave();
  expect(toasts()).toEqual([]);
  fireEvent.changeText(field(), '15');
  leave();
  expect(field().props.value).toBe('15');
  expect(toasts()).toEqual(['数量应在20到9999之间']);
  press('增加');
  // The first 20 is the report after the first draw. The last comes from plus: 15 + 1 is 16, which
  // is raised to the `min` of 20.
  expect(chooseValue.mock.calls.flat()).toEqual([20, 1, 12, 120, 15, 20]);
});
