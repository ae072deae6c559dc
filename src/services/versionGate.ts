import { appConfig } from '../config/appConfig';
import { globalValueConfig } from './globalValueConfig';
import { equalsCode } from './matching';
import { validator } from './validator';

/** Least versions of a feature's host: of every other host app, then of the product's own. */
export type VersionGate = readonly [others: string, product: string];

/** True when the product's own host app runs the module. */
export const isHvRApp = (): boolean =>
  equalsCode(globalValueConfig.currentEnvAppPackage, globalValueConfig.defaultHvrPackageName);

/** Compares the running host's version with the gate: 0 or more is new enough. */
export const checkAppVersion = ([others, product]: VersionGate): 1 | 0 | -1 =>
  validator.versionCompare(appConfig.appVersion, isHvRApp() ? product : others);
