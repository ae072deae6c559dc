import { useEffect } from 'react';
import { listenToBackKey, useOpening } from '../look/layer/openings';
import type { Navigation } from '../services/navigation';
import { useLatest } from './useLatest';

/** The back key of Android does `onPress` while the screen is the shown one, or only while it `isOn`. */
export function useBackKey(
  navigation: Pick<Navigation, 'isFocused'>,
  onPress: () => void,
  isOn = true,
): void {
  const press = useLatest(onPress);
  const opening = useOpening();
  useEffect(() => {
    if (!isOn) return undefined;
    return listenToBackKey(opening, () => {
      if (!navigation.isFocused()) return false;
      press();
      return true;
    });
  }, [navigation, opening, press, isOn]);
}
