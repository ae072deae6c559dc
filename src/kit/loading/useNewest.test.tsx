import { renderHook } from '@testing-library/react-native';
import type { Failure } from '../../services/failure';
import { useNewest } from './useNewest';

/** A request that the test answers itself. */
function pending() {
  let answer!: (value: string) => void;
  let fail!: (error: Error) => void;
  const promise = new Promise<string>((resolve, reject) => {
    answer = resolve;
    fail = reject;
  });
  return { promise, answer, fail };
}

const settle = () => new Promise((resolve) => setImmediate(resolve));

test('only the newest query is answered, and none after its screen has gone', async () => {
  const { result, unmount } = renderHook(useNewest);
  const newest = result.current;
  const taken: string[] = [];
  const ask = () => {
    const request = pending();
    newest(request.promise).then(
      (value) => taken.push(value),
      ({ isStale, message }: Failure) => taken.push(isStale ? 'stale' : message),
    );
    return request;
  };

  const old = ask();
  const failingOld = ask();
  const current = ask();
  failingOld.fail(new Error('old failure'));
  current.answer('current');
  old.answer('old');
  await settle();
  expect(taken.sort()).toEqual(['current', 'stale', 'stale']);

  const failing = ask();
  failing.fail(new Error('failure'));
  await settle();
  expect(taken.pop()).toBe('failure');

  const late = ask();
  unmount();
  late.answer('late');
  await settle();
  expect(taken.pop()).toBe('stale');
});
