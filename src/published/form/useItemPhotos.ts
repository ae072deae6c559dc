import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { AlbumKind } from '../../kit/form/takeMedia';
import { useTaking } from '../../kit/form/useTaking';
import { failureOf } from '../../services/failure';
import { KitMessageTips } from '../../services/feedback/KitMessageTips';
import { media } from '../../services/nativeAPI/media';
import { request } from '../../services/request/request';

export interface CroppingSize {
  width?: number;
  height?: number;
}

interface ItemPhotos {
  /** Most pictures from the album. */
  count: number;
  /** Has the user cut the picture to this shape; the album then gives one at a time. */
  cropTo?: CroppingSize;
  /** "photo", "video" or anything else for both. */
  mediaType?: string;
  /** "file" hands over local paths; anything else uploads them first. */
  urlType?: string;
  /** The item holds one picture. */
  replaces?: boolean;
  onTaken: (addresses: string[]) => void;
}

const albumKinds: Record<string, AlbumKind | undefined> = {
  photo: AlbumKind.pictures,
  video: AlbumKind.videos,
};
const CROP_SIDE = 200;

/** Has the user take or choose pictures; gives their local paths. */
async function takePhotos(
  fromCamera: boolean,
  { count, cropTo, mediaType = 'photo' }: ItemPhotos,
): Promise<string[]> {
  if (fromCamera && mediaType === 'video') return [await media.selectVideo(true, undefined, false)];
  if (fromCamera || cropTo) {
    const width = cropTo && (cropTo.width ?? CROP_SIDE);
    const height = cropTo && (cropTo.height ?? CROP_SIDE);
    return [await media.openCamera(width, height, false, false, !fromCamera)];
  }
  try {
    const kind = albumKinds[mediaType] ?? AlbumKind.picturesAndVideos;
    return await media.multiImagePickerAndUpload(count, false, false, kind);
  } catch (error) {
    KitMessageTips.showTips(failureOf(error).message);
    throw error;
  }
}

/** Pictures for a form item, which uploads them by itself. The item draws `sheet` and calls `choose`. */
export function useItemPhotos(wanted: ItemPhotos) {
  const { count, urlType, replaces, onTaken } = wanted;
  const take = useTaking(
    async (_, fromCamera: boolean): Promise<string[]> => {
      const paths = (await takePhotos(fromCamera, wanted)).slice(0, count);
      return urlType === 'file' || !paths.length ? paths : request.uploadImage(paths);
    },
    (addresses) => addresses.length && onTaken(addresses),
    { replaces },
  );
  return usePhotoChoice(take);
}
