import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../login/globalValueConfig';
import { equalsCode } from '../values/companyCodes';

/** A host may tell its version as a number. */
const partsOf = (version: string) =>
  String(version)
    .split('.')
    .map((part) => parseInt(part, 10) || 0);

/**
 * 1 and 0 mean "at least as new". Equal numbers in different texts ("1.0" and
 * "1.0.0") give 1 both ways: callers only ask for 0 or more.
 */
export function compareVersions(a?: string | null, b?: string | null): 1 | 0 | -1 {
  const [left, right] = [a || '0.0.0', b || '0.0.0'];
  if (left === right) return 0;
  const [lefts, rights] = [partsOf(left), partsOf(right)];
  for (let i = 0; i < Math.max(lefts.length, rights.length); i++) {
    const difference = (lefts[i] ?? 0) - (rights[i] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 1;
}

/** Least versions of a feature's host: of every other host app, then of the product's own. */
export type VersionGate = readonly [others: string, product: string];

/** True when the product's own host app runs the module. */
export const isHvRApp = (): boolean =>
  equalsCode(globalValueConfig.currentEnvAppPackage, globalValueConfig.defaultHvrPackageName);

/** Compares the running host's version with the gate: 0 or more is new enough. */
export const checkAppVersion = ([others, product]: VersionGate): 1 | 0 | -1 =>
  compareVersions(appConfig.appVersion, isHvRApp() ? product : others);
