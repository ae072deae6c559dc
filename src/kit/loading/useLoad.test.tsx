import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { after, toasts } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import { Failure } from '../../services/failure';
import { noteChange, refetchAll } from '../../services/request/changes';
import { useLoad } from './useLoad';

test('a return to the screen leaves what it shows as it is unless that has changed', async () => {
  startPhone('android');
  const tell: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      tell[event] = listener;
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
  );
  let price = 1;
  const ask = jest.fn(async () => ({ name: '月嫂', prices: new Map([['月嫂', price]]) }));
  const { result } = renderHook(() => useLoad(ask, []), { wrapper });
  await after(0);
  const first = result.current.value;
  const comeBack = async () => {
    await after(0, () => tell.blur!());
    await after(0, () => tell.focus!());
  };
  await comeBack();
  expect(ask).toHaveBeenCalledTimes(2);
  expect(result.current.value).toBe(first);

  price = 2;
  await comeBack();
  expect(result.current.value!.prices.get('月嫂')).toBe(2);
});

test('after a change without an answer it is read until it is there, and a record that is gone is told', async () => {
  startPhone('android');
  let answer = () => Promise.resolve(['旧']);
  const { result } = renderHook(() => useLoad(() => answer(), []));
  await after(0);
  const lost = new Failure('网络差，请稍后再试', { isUnanswered: true });
  answer = () => Promise.reject(lost);
  noteChange(lost);
  await after(8000);
  answer = async () => ['新'];
  await after(7000);
  expect([result.current.value, toasts()]).toEqual([['新'], []]);

  noteChange(lost);
  answer = () => Promise.reject(new Failure('记录不存在'));
  await after(4000);
  expect([result.current.value, toasts()]).toEqual([['新'], ['记录不存在']]);
});

test('what fails at one return is told once, whatever each question would say', async () => {
  startPhone('android');
  let isBroken = false;
  const ask = async () => {
    if (isBroken) throw new Failure('系统繁忙');
    return [];
  };
  renderHook(() => [
    useLoad(ask, [], { failed: '获取合同失败' }),
    useLoad(ask, [], { failed: '获取收支失败' }),
  ]);
  await after(5000);
  isBroken = true;
  await after(5000, refetchAll);
  expect(toasts()).toEqual(['获取合同失败']);
});

test('what hangs for one question is no answer to the next', async () => {
  startPhone('android');
  const answers: Record<string, () => void> = {};
  const ask = (month: string) =>
    new Promise((resolve) => (answers[month] = () => resolve(`${month}的收支`)));
  const { result, rerender } = renderHook(
    ({ month }: { month: string }) => useLoad(ask, [month], { byHand: true }),
    {
      initialProps: { month: '5月' },
    },
  );
  const load = () => after(6000, () => result.current.load());
  await load();
  rerender({ month: '6月' });
  await load();
  await after(0, () => answers['5月']!());
  expect(result.current.value).toBeUndefined();
  await after(0, () => answers['6月']!());
  expect(result.current.value).toBe('6月的收支');
});

test('what is asked once is not asked again for a change while its answer is out', async () => {
  startPhone('android');
  let answer: (value: string) => void;
  const ask = jest.fn(() => new Promise<string>((resolve) => (answer = resolve)));
  const { result } = renderHook(() => useLoad(ask, [], { once: true }));
  await after(5000, refetchAll);
  await after(0, () => answer('第一次'));
  await after(5000, refetchAll);
  expect([result.current.value, ask.mock.calls.length]).toEqual(['第一次', 1]);
});
