import { renderHook } from '@testing-library/react-native';
import { after } from '../../simulator/phone/openScreen';
import { useKeptRoom } from './useKeptRoom';

test('what has failed has no room while it is asked again', async () => {
  const { result, rerender } = renderHook(
    ({ isThere, hasFailed }: { isThere?: boolean; hasFailed: boolean }) =>
      useKeptRoom('banner', isThere, hasFailed),
    { initialProps: { hasFailed: false } },
  );
  await after(0);
  const seen = [result.current];
  for (const props of [{ hasFailed: true }, { hasFailed: false }]) {
    rerender(props);
    seen.push(result.current);
  }
  rerender({ isThere: true, hasFailed: false });
  expect([...seen, result.current]).toEqual([true, false, false, true]);
});
