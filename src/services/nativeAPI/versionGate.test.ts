/*
 * Checks that the gate's second version applies to the product's own host and the first to others,
 * with equal versions passing.
 */
import { startPhone } from '../../../simulator/phone/testPhone';
import { globalValueConfig } from '../login/globalValueConfig';
import { checkAppVersion } from './versionGate';

const GATE = ['2.0.6', '4.0.6'] as const;

test.each([
  ['default', '2.0.6', true],
  ['default', '2.0.5', false],
  ['product', '4.0.6', true],
  ['product', '4.0.5', false],
] as const)('%s host of version %s', (host, version, opens) => {
  startPhone('android', { package: host, version });
  expect(checkAppVersion(GATE) >= 0).toBe(opens);
});

test('a host of unknown package is not the product’s own', () => {
  startPhone('android', { version: '2.0.6' });
  Object.assign(globalValueConfig, { currentEnvAppPackage: '', defaultHvrPackageName: '' });
  // 2.0.6 equals the first version and gives 0; against 4.0.6 it would give -1.
  expect(checkAppVersion(GATE)).toBe(0);
});
