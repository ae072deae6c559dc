import { useLayoutEffect } from 'react';
import { headerColors } from './headerOptions';
import type { Navigation } from '../../services/navigation/navigation';

/**
 * Colours a screen's header, and with it the Android host's title bar above. A
 * screen that draws its own header colours the title bar; a white one needs no call.
 */
export function useNavigatorBgColor(
  navigation: Navigation,
  backgroundColor: string,
  tintColor: string,
): void {
  useLayoutEffect(
    () => navigation.setOptions(headerColors(backgroundColor, tintColor)),
    [navigation, backgroundColor, tintColor],
  );
}
