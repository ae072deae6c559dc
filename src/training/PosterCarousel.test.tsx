/*
 * Follows one carousel through an empty list, a first set of posters and a second set of equal
 * length.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PosterCarousel } from './PosterCarousel';

test('the arrows lead from end to end, and the place outlasts a change of the pictures', () => {
  const told = jest.fn();
  const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
  const isOff = (label: string) =>
    screen.getByLabelText(label).props.accessibilityState.disabled as boolean;

  // With no posters the first place is also the last, so both arrows are off.
  render(<PosterCarousel imageUrls={[]} switchCallback={told} />);
  expect(['上一张', '下一张'].map(isOff)).toEqual([true, true]);
  screen.rerender(<PosterCarousel imageUrls={['a', 'b', 'c']} switchCallback={told} />);
  press('下一张');
  screen.rerender(<PosterCarousel imageUrls={['x', 'y', 'z']} switchCallback={told} />);
  press('下一张');
  // Already at the last poster: this press must do nothing, hence two calls and not three.
  press('下一张');
  expect(told.mock.calls).toEqual([
    ['b', 1],
    ['z', 2],
  ]);
  expect(['上一张', '下一张'].map(isOff)).toEqual([false, true]);
});
