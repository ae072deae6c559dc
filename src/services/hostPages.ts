import { Platform } from 'react-native';
import { hostOperation } from './hostCall';
import { checkAppVersion, type VersionGate } from './versionGate';

/** Whether the host opens hosted pages. Where it does not, the module does. */
export const hostOpensPages = (): boolean => !!hostOperation('extra', 'openUri');

/**
 * Whether the host has a page of its own, such as an editor or a viewer:
 * Android hosts do, some from a version on. Elsewhere the module's own screen
 * stands in.
 */
export const hostHasPage = (gate?: VersionGate): boolean =>
  Platform.OS === 'android' && hostOpensPages() && (!gate || checkAppVersion(gate) >= 0);
