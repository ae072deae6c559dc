import { renderHook } from '@testing-library/react-native';
import { after, toasts } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import type { Navigation } from '../../services/navigation/navigation';
import { useForm } from './useForm';
import { useTaking } from './useTaking';

const setOptions = jest.fn();
const navigation = {
  goBack: jest.fn(),
  setOptions,
  isFocused: () => true,
  addListener: () => () => {},
} as unknown as Navigation;

/** What the user does: when his file is chosen and when it is stored, in milliseconds. */
interface Pick {
  file: string;
  chosen?: number;
  stored?: number;
  fails?: boolean;
}

const later = (ms?: number) =>
  new Promise<void>((resolve) => ms !== undefined && setTimeout(resolve, ms));

const send = jest.fn(async (_values: { files: string[] }) => {});

function open(replaces: boolean) {
  // Its swipe back is off while leaving would ask.
  startPhone('ios');
  send.mockClear();
  const { result } = renderHook(() => {
    const form = useForm(navigation, { start: { files: ['old'] }, send, next: () => {} });
    const take = useTaking(
      async (onChosen, { file, chosen, stored, fails }: Pick) => {
        await later(chosen);
        onChosen();
        await later(stored);
        if (fails) throw '上传失败';
        return file;
      },
      (file) => form.enter(({ files }) => ({ files: replaces ? [file] : [...files, file] })),
      { hold: form.hold, replaces },
    );
    return { ...form, take };
  });
  return result;
}

const slow = { file: 'slow', chosen: 0, stored: 9000 };
const quick = { file: 'quick', chosen: 0, stored: 500 };

test.each<[string, boolean, Pick[], string[]]>([
  ['the file chosen last stays', true, [slow, quick], ['quick']],
  ['a later choice that was cancelled changes nothing', true, [slow, { file: '' }], ['slow']],
  ['a later one that failed leaves the first', true, [slow, { ...quick, fails: true }], ['slow']],
  ['where several may stand none replaces another', false, [slow, quick], ['old', 'quick', 'slow']],
])('%s', async (_, replaces, picks, files) => {
  const form = open(replaces);
  for (const pick of picks) await after(100, () => form.current.take(pick));
  await after(10_000);
  expect(form.current.values.files).toEqual(files);
});

test('a save waits for the file that will stay, and for no open picker', async () => {
  const form = open(true);
  await after(100, () => form.current.take({ file: 'closed without an answer' }));
  await after(100, () => form.current.take({ file: 'hangs', chosen: 0 }));
  await after(100, () => form.current.take(quick));
  await after(100, () => form.current.submit());
  expect(send).not.toHaveBeenCalled();
  await after(1000);
  expect(send.mock.calls).toEqual([[{ files: ['quick'] }]]);
});

test('a file that is still being stored is lost by leaving, and a save fails with it', async () => {
  const form = open(true);
  const asks = () => !setOptions.mock.lastCall![0].gestureEnabled;
  expect(asks()).toBe(false);
  await after(100, () => form.current.take({ ...quick, fails: true }));
  expect(asks()).toBe(true);
  await after(1000, () => form.current.submit());
  expect(send).not.toHaveBeenCalled();
  expect(toasts()).toEqual(['上传失败']);
  expect(asks()).toBe(false);
});

test.each<[string, Pick, unknown[], string[]]>([
  ['waited for', { ...quick, file: 'new' }, [[{ file: 'new' }]], []],
  ['missed when there is none', { ...quick, file: '' }, [], ['请选择图片']],
])('a required file that is still being stored is %s', async (_, pick, sent, told) => {
  startPhone('android');
  const store = jest.fn(async (_values: { file: string }) => {});
  const { result: form } = renderHook(() => {
    const { enter, submit, hold } = useForm(navigation, {
      start: { file: '' },
      refusal: ({ file }) => (file ? undefined : '请选择图片'),
      send: store,
      failed: '保存失败',
      next: () => {},
    });
    const take = useTaking(
      async (onChosen) => {
        onChosen();
        await later(pick.stored);
        return pick.file;
      },
      (file) => enter({ file }),
      { hold },
    );
    return { take, submit };
  });
  await after(100, () => form.current.take());
  await after(100, () => form.current.submit());
  expect(toasts()).toEqual([]);
  await after(1000);
  expect(store.mock.calls).toEqual(sent);
  expect(toasts()).toEqual(told);
});

test('a form that only answers its opener waits as well', async () => {
  startPhone('ios');
  const tell = jest.fn();
  const { result: form } = renderHook(() => {
    const { enter, submit, hold } = useForm(navigation, { start: { file: '' }, tell });
    const take = useTaking(
      async (onChosen) => {
        onChosen();
        await later(500);
        return 'new';
      },
      (file) => enter({ file }),
      { hold },
    );
    return { take, submit };
  });
  await after(100, () => form.current.take());
  await after(100, () => form.current.submit());
  expect(tell).not.toHaveBeenCalled();
  await after(500);
  expect(tell.mock.calls).toEqual([[{ file: 'new' }, undefined]]);
  await after(100);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
