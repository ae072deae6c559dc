import { Platform } from 'react-native';
import { headerOptions } from './headerOptions';
import { tellHost } from './hostCall';
import { goBack, type Navigation } from './navigation';

/** Lets a screen colour its own header. */
export const PageTool = {
  setNavigatorBgColor(
    navigation: Pick<Navigation, 'setOptions' | 'goBack'>,
    backgroundColor: string,
    tintColor: string,
    onBack: () => void = () => goBack(navigation),
  ): void {
    navigation.setOptions(headerOptions(backgroundColor, tintColor, onBack));
    if (Platform.OS === 'android') {
      tellHost('util', 'setTitleBarBgColor', { color: backgroundColor });
    }
  },
};
