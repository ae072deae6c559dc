import { cache } from '../services/nativeAPI/cache';
import { component } from '../kit/pickers/component';
import { deviceInfo } from '../services/nativeAPI/deviceInfo';
import { file } from '../services/nativeAPI/file';
import { showHostShareSheet } from '../kit/share-popup/hostShareSheet';
import { link } from './link';
import { location } from '../services/nativeAPI/location';
import { media } from '../services/nativeAPI/media';
import { native_action } from '../services/nativeAPI/native_action';
import { pay } from '../services/nativeAPI/pay';
import { record } from '../services/nativeAPI/record';
import { share } from '../services/nativeAPI/share';
import { umeng } from '../services/nativeAPI/umeng';
import { util } from '../services/nativeAPI/util';
import { speech } from './speech';

/** What the host lends, in one record, for the hosts' other modules. This one imports the files themselves. */
export const nativeAPI = {
  file,
  native_action,
  share,
  record,
  cache,
  deviceInfo,
  umeng,
  link,
  component: { ...component, showSharePopup: showHostShareSheet },
  media: { ...media, ...speech },
  pay,
  location,
  util,
};
