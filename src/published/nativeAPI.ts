import { cache } from '../services/nativeAPI/cache';
import { component } from '../kit/pickers/component';
import { deviceInfo } from '../services/nativeAPI/deviceInfo';
import { file } from '../services/nativeAPI/file';
import { showHostShareSheet } from '../kit/share-popup/hostShareSheet';
import type { ChoosePickerType } from '../services/enums';
import type { Answer } from '../services/host/hostModules';
import type { NativePages } from '../services/nativeAPI/hostPages';
import { allForHosts, forHosts } from './forHosts';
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

/** The answer of a host's own page by a callback. Screens use `openPage`, which knows the pages. */
function openNative(name: string, param: object, callback?: Answer): void {
  forHosts(native_action.openPage)(name as keyof NativePages, param as never).then(
    (result) => callback?.(undefined, result),
    (error) => callback?.(error),
  );
}

/** Pickers of all kinds, each with a record of its own. */
const showChoosePicker = component.showChoosePicker as (
  type: ChoosePickerType,
  config: object,
  data?: readonly unknown[],
  callback?: (value: any) => void,
) => void;

/** What the host lends, in one record, for the hosts' other modules. This one imports the files themselves. */
export const nativeAPI = {
  file: allForHosts(file),
  native_action: { ...allForHosts(native_action), openNative },
  share: allForHosts(share),
  record,
  cache,
  deviceInfo: allForHosts(deviceInfo),
  umeng,
  link: allForHosts(link),
  component: { ...component, showChoosePicker, showSharePopup: showHostShareSheet },
  media: { ...allForHosts(media), ...speech },
  pay: allForHosts(pay),
  location: allForHosts(location),
  util: allForHosts(util),
};
