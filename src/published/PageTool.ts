import { headerColors } from '../kit/headerOptions';
import type { Navigation } from '../services/navigation';

/** For code that draws no screen itself, such as an event handler. Screens call `useNavigatorBgColor`. */
export const PageTool = {
  /** Colours a screen's header, and with it the Android host's title bar above. */
  setNavigatorBgColor(navigation: Navigation, backgroundColor: string, tintColor: string): void {
    navigation.setOptions(headerColors(backgroundColor, tintColor));
  },
};
