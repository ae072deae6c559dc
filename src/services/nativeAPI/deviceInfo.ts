import { callHost } from '../host/hostCall';

export const deviceInfo = {
  /** The host app's version, as in "4.2.0". */
  getVersion: (): Promise<string> => callHost('extra', 'getVersion', {}),
};
