import { showNotice } from '../../notice';
import { phone } from '../../phone';

/** What is saved is recorded as "album.save"; `phone.failures` refuses it. */
export const CameraRoll = {
  async saveAsset(uri: string, options: object) {
    phone.calls.push({ operation: 'album.save', args: [uri, options] });
    if ('album.save' in phone.failures) throw phone.failures['album.save'];
    showNotice('已保存到相册', { picture: uri });
  },
};
