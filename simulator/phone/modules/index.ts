import type { HostModule } from '../hostModule';
import { base } from './base';
import { extra } from './extra';
import { micro } from './micro';
import { session } from './session';
import { util } from './util';
import { Umeng, UmAnalytics } from './analytics';
import { CheckVersionModule } from './versionCheck';
import { VeltoNotification } from './notification';

/** Every native module that the host lends to this module, one file each. */
export const hostModules: Record<string, HostModule> = {
  base,
  extra,
  micro,
  session,
  util,
  Umeng,
  UmAnalytics,
  VeltoNotification,
  CheckVersionModule,
};
