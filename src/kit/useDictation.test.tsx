import { act, renderHook } from '@testing-library/react-native';
import { hostTells } from '../../simulator/phone/hostTells';
import { after, toasts } from '../../simulator/phone/openScreen';
import { phone } from '../../simulator/phone/phone';
import { startPhone } from '../../simulator/phone/testPhone';
import { MessageTips } from '../services/feedback/MessageTips';
import { useDictation } from './useDictation';

/** Something is said, and saved at once, at a host that tells all words at the end. */
async function sayAndSave() {
  startPhone('android');
  phone.answers['AIApi.stopSpeechRecognition'] = {};
  const onText = jest.fn();
  const store = jest.fn();
  const { result } = renderHook(() => useDictation('客户来电，', 100, onText));
  act(() => result.current.start());
  act(() => result.current.stop(false));
  act(() => result.current.finish(store));
  await after(3000);
  expect(store).not.toHaveBeenCalled();
  return { onText, store };
}
const hear = (told: object) => after(0, () => void hostTells('speechRecognition', told));

test('words that a server has to find are waited for', async () => {
  const { onText, store } = await sayAndSave();
  await hear({ resultText: '周六上午面试' });
  await after(1000);
  expect(onText).toHaveBeenLastCalledWith('客户来电，周六上午面试');
  expect(store).toHaveBeenCalledTimes(1);
});

test('words that no longer fit are left out, which is told once', async () => {
  startPhone('android');
  const onText = jest.fn();
  const { result } = renderHook(() => useDictation('', 4, onText));
  act(() => result.current.start());
  for (const resultText of ['周六', '周六上午面', '周六上午面试']) await hear({ resultText });
  expect(onText).toHaveBeenLastCalledWith('周六上午');
  expect(toasts()).toEqual(['最多4个字']);
});

test.each([
  ['the operation', ['没有麦克风权限']],
  ['an event', []],
])(
  'a microphone that is refused by %s ends the recording, and holds up no save',
  async (by, told) => {
    startPhone('android');
    if (by === 'the operation') phone.failures['AIApi.startSpeechRecognition'] = told[0];
    const store = jest.fn();
    const { result } = renderHook(() => useDictation('客户来电', 100, jest.fn()));
    await after(100, () => result.current.start());
    if (by === 'an event') await hear({ errMsg: '没有麦克风权限' });
    expect(result.current.isListening).toBe(false);
    expect(toasts()).toEqual(told);
    act(() => result.current.stop(false));
    act(() => result.current.finish(store));
    expect(store).toHaveBeenCalledTimes(1);
  },
);

test('who has let go to answer the phone, which asks for the microphone, is not heard', async () => {
  startPhone('android');
  let allow = () => {};
  phone.answers['AIApi.startSpeechRecognition'] = () =>
    new Promise<void>((resolve) => (allow = resolve));
  const { result } = renderHook(() => useDictation('', 100, jest.fn()));
  act(() => result.current.start());
  await after(500, () => result.current.stop(false));
  const stops = () => phone.callsOf('AIApi.stopSpeechRecognition').length;
  expect(stops()).toBe(1);
  await after(0, allow);
  expect(stops()).toBe(2);
});

test('nothing was said', async () => {
  const { onText, store } = await sayAndSave();
  await hear({ resultText: null, end: true });
  expect([onText, store].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test('where no words came, nothing is stored unasked', async () => {
  const ask = jest.spyOn(MessageTips, 'showNormalAlertTips').mockImplementation(() => {});
  const { store } = await sayAndSave();
  await after(3000);
  expect(store).not.toHaveBeenCalled();
  await after(0, () => ask.mock.calls[0]![0].buttons![1]!.clickCallback!());
  expect(store).toHaveBeenCalledTimes(1);
});
