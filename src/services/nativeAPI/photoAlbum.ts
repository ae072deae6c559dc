import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import { silentFailure } from '../failure';

/** The user hears that it failed, never why. */
export async function savePhotoToAlbum(path: string): Promise<void> {
  try {
    await CameraRoll.saveAsset(path, { type: 'photo' });
  } catch {
    throw silentFailure();
  }
}
