import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { after } from '../../simulator/phone/openScreen';
import { startPhone } from '../../simulator/phone/testPhone';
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
