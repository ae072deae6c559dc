import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import { Failure, silentFailure } from '../failure';

/**
 * The package reads back what it has saved. Who lets the app only add pictures does not let it
 * read: then it fails without an error of the album's own.
 */
const isSavedUnread = ({ code, domain }: { code?: string; domain?: string }) =>
  code === 'E_UNABLE_TO_SAVE' && domain === 'RCTErrorDomain';

const isForbidden = ({ code }: { code?: string }) => code === 'E_PHOTO_LIBRARY_AUTH_DENIED';

/** The user hears why where he can do something about it. */
export async function savePhotoToAlbum(path: string): Promise<void> {
  try {
    await CameraRoll.saveAsset(path, { type: 'photo' });
  } catch (error) {
    if (isSavedUnread(Object(error))) return;
    throw isForbidden(Object(error))
      ? new Failure('请在手机设置中允许访问相册', { published: undefined })
      : silentFailure();
  }
}
