import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from './primitives';

/** A button that means something else after each press. */
function Steps({ partOf }: { partOf?: string }) {
  const [step, setStep] = useState(0);
  return (
    <Pressable partOf={partOf} onPress={() => setStep(step + 1)}>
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
  ['at once', 400, place, undefined, 1],
  ['a second later', 1000, place, undefined, 2],
  ['beside it', 400, { ...place, pageX: 130 }, undefined, 2],
  ['by a screen reader', 400, {}, undefined, 2],
  ['on what is one thing to the user', 400, place, 'wheel', 2],
])('a second tap %s', (_, pause, second, partOf, steps) => {
  render(<Steps partOf={partOf} />);
  const tapAt = (nativeEvent: object) => fireEvent.press(screen.getByText(/步/), { nativeEvent });
  tapAt(place);
  jest.advanceTimersByTime(pause);
  tapAt(second);
  screen.getByText(`第${steps}步`);
});
