import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';

/** Around a screen that is kept, but must not be seen. */
export const UnseenContext = createContext(false);

/** Whether its screen is in front, and may be seen. What belongs to no screen always is. */
export function useInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const isUnseen = useContext(UnseenContext);
  const watch = useCallback(
    (changed: () => void) => {
      const stops = [
        navigation?.addListener('focus', changed),
        navigation?.addListener('blur', changed),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(watch, () => !isUnseen && (navigation?.isFocused() ?? true));
}
