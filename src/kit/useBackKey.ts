import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import type { Navigation } from '../services/navigation';
import { useLatest } from './useLatest';

/** The back key of Android does `onPress` while the screen is the shown one, or only while it `isOn`. */
export function useBackKey(
  navigation: Pick<Navigation, 'isFocused'>,
  onPress: () => void,
  isOn = true,
): void {
  const press = useLatest(onPress);
  useEffect(() => {
    if (!isOn) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused()) return false;
      press();
      return true;
    });
    return () => listener.remove();
  }, [navigation, press, isOn]);
}
