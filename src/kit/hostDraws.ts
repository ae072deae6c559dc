import { Platform } from 'react-native';
import { hostOperation } from '../services/hostCall';
import { checkAppVersion, type VersionGate } from '../services/versionGate';

/** Whether the running host draws pickers, lists and sheets itself: an Android host does, each from a version on. */
export const hostDraws = (
  since?: VersionGate,
  operation: 'showChoosePicker' | 'showSharePopup' = 'showChoosePicker',
): boolean =>
  Platform.OS === 'android' &&
  !!hostOperation('extra', operation) &&
  (!since || checkAppVersion(since) >= 0);
