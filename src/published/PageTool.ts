import { Platform } from 'react-native';
import { coloredHeader } from '../kit/bars/headerOptions';
import { tellHost } from '../services/host/hostCall';
import { goBack, type Navigation } from '../services/navigation/navigation';

/** For the hosts' other modules. Screens of this one call `useNavigatorBgColor`. */
export const PageTool = {
  /** Colours a screen's header, and with it the Android host's title bar above. */
  setNavigatorBgColor(navigation: Navigation, backgroundColor: string, tintColor: string): void {
    navigation.setOptions(coloredHeader(backgroundColor, tintColor, () => goBack(navigation)));
    if (Platform.OS === 'android') {
      tellHost('util', 'setTitleBarBgColor', { color: backgroundColor });
    }
  },
};
