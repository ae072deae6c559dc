import { renderHook } from '@testing-library/react-native';
import { useOnce } from './once';

const press = async (once: ReturnType<typeof useOnce>, send: () => Promise<unknown>) => {
  const followed = jest.fn();
  once(send).then(followed, followed);
  await new Promise(setImmediate);
  return followed;
};

test('a button acts again only after a failure', async () => {
  const { result } = renderHook(() => useOnce());
  const send = jest.fn().mockRejectedValueOnce('网络差').mockResolvedValue('saved');

  expect(await press(result.current, send)).toHaveBeenCalledWith('网络差');
  expect(await press(result.current, send)).toHaveBeenCalledWith('saved');
  expect(await press(result.current, send)).not.toHaveBeenCalled();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a press during the request is dropped, on a reusable button too', async () => {
  const { result } = renderHook(() => useOnce({ reusable: true }));
  let answer!: (value: string) => void;
  const send = jest.fn(() => new Promise((resolve) => (answer = resolve)));

  const first = await press(result.current, send);
  const second = await press(result.current, send);
  answer('saved');
  await new Promise(setImmediate);
  expect(first).toHaveBeenCalledWith('saved');
  expect(second).not.toHaveBeenCalled();

  await press(result.current, send);
  expect(send).toHaveBeenCalledTimes(2);
});
