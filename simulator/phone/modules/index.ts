import type { HostModules } from '../../../src/services/host/hostModules';
import type { HostModule } from '../hostModule';
import { base } from './base';
import { extra } from './extra';
import { geolocation } from './geolocation';
import { map } from './map';
import { micro } from './micro';
import { pay } from './pay';
import { session } from './session';
import { AIApi } from './speech';
import { util } from './util';
import { Umeng, UmAnalytics } from './analytics';
import { CheckVersionModule } from './versionCheck';
import { VeltoNotification } from './notification';
import { VideoManager } from './videoManager';

/** Every native module that the host lends to this module, one file each. */
export const hostModules: { [Name in keyof HostModules]: HostModule<Name> } = {
  base,
  extra,
  geolocation,
  map,
  micro,
  pay,
  session,
  util,
  AIApi,
  Umeng,
  UmAnalytics,
  VeltoNotification,
  CheckVersionModule,
  VideoManager,
};
