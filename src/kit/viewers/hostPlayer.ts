import { Platform } from 'react-native';
import { hostOperation } from '../../services/host/hostCall';

/** What plays a film over the whole screen on an Android host. An iPhone's own player has a button for it. */
export function hostPlayer(): ((url: string) => void) | undefined {
  const play = Platform.OS === 'android' && hostOperation('VideoManager', 'fullScreenPlay');
  return play ? (url) => play({ url }, () => {}) : undefined;
}
