import { Platform } from 'react-native';
import { tellHost } from '../services/hostCall';

/** An Android host covers the module until its first page has been drawn. */
export function tellHomeIsDrawn(): void {
  if (Platform.OS === 'android') {
    tellHost('extra', 'notificationNativeRenderFinish', { key: 'home' });
  }
}
