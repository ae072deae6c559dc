import { failureText } from '../../../services/hostCall';
import { KitMessageTips } from '../../../services/KitMessageTips';
import { media } from '../../../services/nativeAPI/media';
import { request } from '../../../services/request/request';
import { SIZE_240 } from '../../../look/pictures';
import { AlbumKind } from '../takeMedia';

export interface CroppingSize {
  width?: number;
  height?: number;
}

export interface PhotoRequest {
  fromCamera: boolean;
  /** Most pictures from the album. */
  count: number;
  /** Has the user cut the picture to this shape; the album then gives one at a time. */
  cropTo?: CroppingSize;
  /** "photo", "video" or anything else for both. */
  mediaType?: string;
}

const albumKinds: Record<string, AlbumKind | undefined> = {
  photo: AlbumKind.pictures,
  video: AlbumKind.videos,
};
const CROP_SIDE = 200;

const isStored = (address: string) => /^https?:/.test(address);

/** The address of a small copy. A local file has none. */
export const thumbnail = (address: string) =>
  isStored(address) ? `${address}${SIZE_240}` : address;

/** Has the user take or choose pictures; gives their local paths, and rejects when the user gives up. */
export async function takePhotos({
  fromCamera,
  count,
  cropTo,
  mediaType = 'photo',
}: PhotoRequest): Promise<string[]> {
  // The host stores a recorded film by itself.
  if (fromCamera && mediaType === 'video') return [await media.selectVideo(true)];
  if (fromCamera || cropTo) {
    const width = cropTo && (cropTo.width ?? CROP_SIDE);
    const height = cropTo && (cropTo.height ?? CROP_SIDE);
    return [await media.openCamera(width, height, false, false, !fromCamera)];
  }
  try {
    const kind = albumKinds[mediaType] ?? AlbumKind.picturesAndVideos;
    return await media.multiImagePickerAndUpload(count, false, false, kind);
  } catch (error) {
    KitMessageTips.showTips(failureText(error));
    throw error;
  }
}

/** Uploads local files; gives the stored addresses in the same order. */
export async function storePhotos(paths: string[]): Promise<string[]> {
  return paths.every(isStored) ? paths : request.uploadImage(paths);
}
