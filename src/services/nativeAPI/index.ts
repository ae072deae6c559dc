import { cache } from './cache';
import { component } from './component';
import { deviceInfo } from './deviceInfo';
import { file } from './file';
import { showSharePopup } from './hostShareSheet';
import { link } from './link';
import { location } from './location';
import { media } from './media';
import { native_action } from './native_action';
import { pay } from './pay';
import { record } from './record';
import { share } from './share';
import { umeng } from './umeng';
import { util } from './util';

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
