import { useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import { backArrow } from '../bars/headerOptions';
import type { Navigation } from '../../services/navigation/navigation';
import { useLatest } from '../useLatest';
import { useBackKey } from './useBackKey';

/**
 * For screens that must not be left past a question: the header's arrow and
 * the back key of Android both run `leave`, and no swipe of an iPhone goes back unless allowed.
 */
export function useWayBack(
  navigation: Navigation,
  leave: () => void,
  { gestureEnabled = false } = {},
): void {
  const back = useLatest(leave);
  useLayoutEffect(
    () =>
      navigation.setOptions({
        ...backArrow(back),
        gestureEnabled: gestureEnabled && Platform.OS === 'ios',
      }),
    [navigation, back, gestureEnabled],
  );
  useBackKey(navigation, back);
}
