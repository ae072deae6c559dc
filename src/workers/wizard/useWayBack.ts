import { useEffect, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import type { Navigation } from '../../services/navigation';
import { PageTool } from '../../services/setNavigatorBgColor';

/**
 * For screens that must not be left past a question: the header's arrow and
 * the back key of Android both run `leave`, and no swipe goes back.
 */
export function useWayBack(navigation: Navigation, leave: () => void): void {
  const back = useLatest(leave);

  useLayoutEffect(() => {
    PageTool.setNavigatorBgColor(navigation, '#FFFFFF', '#333333', back);
    navigation.setOptions({ gestureEnabled: false });
  }, [navigation, back]);

  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused()) return false;
      back();
      return true;
    });
    return () => listener.remove();
  }, [navigation, back]);
}
