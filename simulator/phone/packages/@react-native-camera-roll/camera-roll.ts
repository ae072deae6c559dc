import { showNotice } from '../../notice';
import { phone } from '../../phone';

/** What the package throws for a picture that it has saved and may not read back. */
export const savedUnread = Object.assign(new Error('Unknown error from a native module'), {
  code: 'E_UNABLE_TO_SAVE',
  domain: 'RCTErrorDomain',
});

/** What is saved is recorded as "album.save"; `phone.failures` refuses it. */
export const CameraRoll = {
  async saveAsset(uri: string, options: object) {
    phone.calls.push({ operation: 'album.save', args: [uri, options] });
    if ('album.save' in phone.failures) throw phone.failures['album.save'];
    showNotice('已保存到相册', { picture: uri });
  },
};
