import { useEffect } from 'react';
import { listenToBackKey, useInstance } from '../../look/layer/instances';
import type { Navigation } from '../../services/navigation/navigation';
import { useLatest } from '../useLatest';

/**
 * The back key of Android does `onPress` while the screen is the shown one, or only while it `isOn`.
 * What belongs to no screen is always shown.
 */
export function useBackKey(
  navigation: Pick<Navigation, 'isFocused'> | undefined,
  onPress: () => void,
  isOn = true,
): void {
  const press = useLatest(onPress);
  const instance = useInstance();
  useEffect(() => {
    if (!isOn) return undefined;
    return listenToBackKey(instance, () => {
      if (navigation?.isFocused() === false) return false;
      press();
      return true;
    });
  }, [navigation, instance, press, isOn]);
}
