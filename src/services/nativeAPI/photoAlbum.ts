import { CameraRoll } from '@react-native-camera-roll/camera-roll';

export async function savePhotoToAlbum(path: string): Promise<void> {
  await CameraRoll.saveAsset(path, { type: 'photo' });
}
