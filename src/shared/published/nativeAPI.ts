import { cache } from '../../services/nativeAPI/cache';
import { component } from '../../kit/pickers/component';
import { deviceInfo } from '../../services/nativeAPI/deviceInfo';
import { file } from '../../services/nativeAPI/file';
import { showSharePopup } from '../../kit/share-popup/hostShareSheet';
import { link } from '../../services/nativeAPI/link';
import { location } from '../../services/nativeAPI/location';
import { media } from '../../services/nativeAPI/media';
import { native_action } from '../../services/nativeAPI/native_action';
import { pay } from '../../services/nativeAPI/pay';
import { record } from '../../services/nativeAPI/record';
import { share } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import { util } from '../../services/nativeAPI/util';

/** The services that the host application lends to the module, one file for each group. */
export const nativeAPI = {
  file,
  native_action,
  share,
  record,
  cache,
  deviceInfo,
  umeng,
  link,
  component: { ...component, showSharePopup },
  media,
  pay,
  location,
  util,
};
