import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { media } from '../../services/nativeAPI/media';
import { record } from '../../services/nativeAPI/record';
import { showUploading } from '../../services/showUploading';
import { checkAppVersion, type VersionGate } from '../../services/versionGate';

/** Kinds of media as the host's album knows them. */
export enum AlbumKind {
  pictures = 1,
  videos = 2,
  picturesAndVideos = 3,
}

interface Wanted {
  /** Most from the album. */
  most: number;
  watermark: boolean;
  kind: AlbumKind;
}

/** Hosts that put the watermark on and upload by themselves. */
const HOST_UPLOAD: VersionGate = ['2.0.4', '4.0.4'];

async function chooseMedia({ most, watermark, kind }: Wanted): Promise<string[]> {
  const hostUploads = checkAppVersion(HOST_UPLOAD) >= 0;
  if (hostUploads) showUploading();
  try {
    const chosen = await media
      .multiImagePickerAndUpload(most, watermark, true, kind, hostUploads)
      .finally(() => hostUploads && MessageTips.hideLoading());
    if (!chosen.length) record.error('家政员--上传照片--失败');
    return chosen;
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
    throw failure;
  }
}

/**
 * Has the user take a picture or choose from the album; gives the stored
 * addresses. It fails when there are none because the upload failed, which the
 * user has been told, or because he gave up.
 */
export const takeMedia = async (fromCamera: boolean, wanted: Wanted): Promise<string[]> =>
  fromCamera
    ? [await media.openCamera(undefined, undefined, wanted.watermark)]
    : chooseMedia(wanted);
