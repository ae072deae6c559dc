import { Platform } from 'react-native';
import { hostOperation } from '../services/host/hostCall';
import { checkAppVersion, type VersionGate } from '../services/nativeAPI/versionGate';

/** Whether the running host draws pickers, lists and sheets itself: an Android host does, each from a version on. */
export const hostDraws = (
  since?: VersionGate,
  operation: 'showChoosePicker' | 'showSharePopup' = 'showChoosePicker',
): boolean =>
  Platform.OS === 'android' &&
  !!hostOperation('extra', operation) &&
  (!since || checkAppVersion(since) >= 0);
