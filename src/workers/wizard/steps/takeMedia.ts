import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { media } from '../../../services/nativeAPI/media';
import { record } from '../../../services/nativeAPI/record';
import { checkAppVersion, type VersionGate } from '../../../services/versionGate';
import type { AuntPhotoVideo } from '../../records';

/** What a picture is added to: the field of the record that holds it. */
export type MediaTarget = 'auntHeadPhoto' | Exclude<keyof AuntPhotoVideo, 'videos'>;

/** Hosts that put the watermark on and upload by themselves. */
const HOST_UPLOAD: VersionGate = ['2.0.4', '4.0.4'];

const PICTURES = 1;
const PICTURES_AND_VIDEOS = 3;

/** What customers see carries a watermark. */
const hasWatermark = (target: MediaTarget) => target === 'photos' || target === 'certPhotos';

async function chooseMedia(target: MediaTarget, most: number): Promise<string[]> {
  const hostUploads = checkAppVersion(HOST_UPLOAD) >= 0;
  if (hostUploads) MessageTips.showLoading('上传中...');
  try {
    const chosen = await media
      .multiImagePickerAndUpload(
        most,
        hasWatermark(target),
        true,
        target === 'photos' ? PICTURES_AND_VIDEOS : PICTURES,
        hostUploads,
      )
      .finally(() => hostUploads && MessageTips.hideLoading());
    if (!chosen.length) record.error('家政员--上传照片--失败');
    return chosen;
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
    return [];
  }
}

/** Has the user take a picture or choose up to `most`; gives the stored addresses. */
export const takeMedia = (
  target: MediaTarget,
  fromCamera: boolean,
  most: number,
): Promise<string[]> =>
  fromCamera
    ? media.openCamera(undefined, undefined, hasWatermark(target)).then(
        (picture) => [picture],
        // The user has been told, or gave up.
        () => [],
      )
    : chooseMedia(target, most);

export const isPicture = (address: string): boolean => /\.(?:gif|jpe?g|bmp|png)$/i.test(address);
