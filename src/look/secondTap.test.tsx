import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from './primitives';

/** Each press puts another button in the place of the last one, or only changes its words. */
function Steps({ isOne, ...kind }: { isOne?: boolean; partOf?: string; isFinal?: boolean }) {
  const [step, setStep] = useState(0);
  return (
    <Pressable key={isOne ? 0 : step} {...kind} onPress={() => setStep(step + 1)}>
      <Text>第{step}步</Text>
    </Pressable>
  );
}

const place = { pageX: 100, pageY: 100 };

// Each test has an hour of its own.
let now = 0;
beforeEach(() => jest.useFakeTimers({ now: (now += 3_600_000) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['at once', 400, place, {}, 1],
  ['that was aimed', 600, place, {}, 2],
  ['on what cannot be undone', 900, place, { isFinal: true }, 1],
  ['on it a second later', 1000, place, { isFinal: true }, 2],
  ['beside it', 400, { ...place, pageX: 130 }, {}, 2],
  ['by a screen reader', 400, {}, {}, 2],
  ['on what is one thing to the user', 400, place, { partOf: 'wheel' }, 2],
  ['on a switch', 400, place, { isOne: true }, 2],
])('a second tap %s', (_, pause, second, kind, steps) => {
  render(<Steps {...kind} />);
  const tapAt = (nativeEvent: object) => fireEvent.press(screen.getByText(/步/), { nativeEvent });
  tapAt(place);
  jest.advanceTimersByTime(pause);
  tapAt(second);
  screen.getByText(`第${steps}步`);
});
