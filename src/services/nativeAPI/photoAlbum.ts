import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import { silentFailure } from '../failure';

/**
 * The package reads back what it has saved. Who lets the app only add pictures does not let it
 * read: then it fails without an error of the album's own.
 */
const isSavedUnread = ({ code, domain }: { code?: string; domain?: string }) =>
  code === 'E_UNABLE_TO_SAVE' && domain === 'RCTErrorDomain';

/** The user hears that it failed, never why. */
export async function savePhotoToAlbum(path: string): Promise<void> {
  try {
    await CameraRoll.saveAsset(path, { type: 'photo' });
  } catch (error) {
    if (!isSavedUnread(Object(error))) throw silentFailure();
  }
}
