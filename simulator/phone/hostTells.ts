import type { HostEvents } from '../../src/services/host/hostEvents';

/** Has the host tell something unasked. */
export function hostTells<Name extends keyof HostEvents>(
  name: Name,
  ...[told]: HostEvents[Name] extends void ? [] : [told: HostEvents[Name]]
): void {
  // Loaded when asked for: the phone that runs the built bundles has its toolkit in them.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
  DeviceEventEmitter.emit(name, told);
}
