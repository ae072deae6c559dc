import { useLayoutEffect } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { useBackKey } from '../../kit/useBackKey';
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

  useBackKey(navigation, back);
}
