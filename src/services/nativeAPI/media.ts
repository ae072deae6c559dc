import { Platform } from 'react-native';
import type { CertificatePhotoType } from '../enums';
import { callHost, failureText } from '../hostCall';
import { MessageTips } from '../MessageTips';
import { appRequest } from '../request/appRequest';
import { given } from '../request/envelope';
import { showUploading } from '../showUploading';
import { record } from './record';
import { uploadSingleImage } from './uploadSingleImage';

const MOST_PICTURES = 9;

/** What the host's photo screen does, by its `photoType`. */
const ALBUM = 2;
const CAMERA = 4;
const VIDEO_CAMERA = 6;

/** Android wants the crop box as a ratio whose smaller side is 1. */
function cropRatio(width?: number, height?: number) {
  if (!width || !height) return {};
  const unit = Platform.OS === 'android' ? Math.min(width, height) : 1;
  return { cropBoxRatioWidth: width / unit, cropBoxRatioHeight: height / unit };
}

const GAVE_UP = '用户取消';

/** The host's photo screen; fails with the host's words when the user gives up. */
export async function takePhoto(request: object): Promise<{ filePath: string }> {
  const photo = await callHost<{ filePath?: string } | null>('util', 'photo', request);
  // Some hosts tell so of a picker that was closed.
  if (!photo?.filePath) throw GAVE_UP;
  return { filePath: photo.filePath };
}

const store = (path: string, watermark: boolean) =>
  new Promise<string>((resolve, reject) => uploadSingleImage(path, watermark, resolve, reject));

const fileAddress = (path: string) => (path.includes('file://') ? path : `file://${path}`);

/** Tells why there is no photo, unless the user gave up. */
export function tellWhyNone(error: unknown): void {
  const text = failureText(error);
  if (!text.includes(GAVE_UP)) MessageTips.showTips(text);
}

async function storeWithWatermark(pictures: string[]): Promise<string[]> {
  const paths = Platform.OS === 'android' ? pictures.map(fileAddress) : pictures;
  showUploading();
  record.log(`开始--上传多张图片--${JSON.stringify(paths)}`);
  try {
    const answer = await appRequest.upload<{ dataList?: (string | null)[] | null } | null>(
      '/core/upload/batchUploadGuard',
      { paths, watermark: 1 },
      false,
      'codes',
    );
    const stored = paths.map((_, index) => given(answer?.dataList?.[index]));
    record.log(`上传多张图片--上传成功${JSON.stringify(stored)}`);
    MessageTips.hideLoading();
    return stored;
  } catch (error) {
    const reason = JSON.stringify(error);
    MessageTips.hideLoading();
    record.error(`上传多张图片--上传失败${reason}`);
    MessageTips.showTips(`上传图片失败，请稍后重试！${reason}`);
    throw error;
  }
}

/** Pictures, videos and speech, taken by the host. */
export const media = {
  /** Gives the stored picture's address, or its local path without upload. Fails with "" when the user gives up. */
  async openCamera(
    width?: number,
    height?: number,
    watermark = false,
    needUpload = true,
    fromAlbum = false,
  ): Promise<string> {
    const ratio = cropRatio(width, height);
    const photo = await takePhoto({
      photoType: fromAlbum ? ALBUM : CAMERA,
      ...ratio,
      clip: 'cropBoxRatioWidth' in ratio,
    }).catch((error) => {
      const text = failureText(error);
      if (/用户取消|操作被取消/.test(text)) throw '';
      MessageTips.showTips(text);
      throw text;
    });
    return needUpload ? store(photo.filePath, watermark) : photo.filePath;
  },

  /**
   * Gives the stored addresses, or local paths without upload. `hostUpload`
   * lets an Android host put the watermark on and upload.
   */
  async multiImagePickerAndUpload(
    maxCount: number,
    watermark = false,
    needUpload = true,
    mediaType = 1,
    hostUpload = false,
  ): Promise<string[]> {
    const maxSize = Math.min(maxCount || 1, MOST_PICTURES);
    const request =
      hostUpload && Platform.OS === 'android'
        ? { maxSize, needUploadImage: needUpload, watermark, mediaType }
        : { maxSize, needUploadImage: needUpload && !watermark, mediaType };
    record.log('1.选择多张图片上传');
    const answer = await callHost<{ imageList?: string[] | null } | null>(
      'extra',
      'photoAndUpload',
      request,
    )
      .finally(() => record.log('2.选择多张图片上传-调用接口完成'))
      .catch((error) => {
        record.log('2-1.选择多张图片上传-上传错误');
        const text = failureText(error);
        if (text.includes(GAVE_UP)) throw undefined;
        if (text) record.error(`选择多张图片上传-失败${JSON.stringify(error)}`);
        throw error;
      });
    const pictures = (answer?.imageList ?? []).filter(Boolean);
    record.log(`2-2.选择多张图片上传-选择图片完成：${JSON.stringify(pictures)}`);
    const isLocal = pictures.length > 0 && !/^https?:/.test(pictures[0]!);
    if (!watermark || !isLocal) return pictures;
    record.log('2-3.选择多张图片上传--开始上传图片');
    return storeWithWatermark(pictures);
  },

  /** The host's picture chooser with its crop box; gives the stored address. */
  async singleImagePickerAndClipUpload(
    width?: number,
    height?: number,
    watermark = false,
    needCheckToClip = false,
  ): Promise<string> {
    const photo = await takePhoto({ ...cropRatio(width, height), needCheckToClip }).catch(
      (error) => {
        tellWhyNone(error);
        throw error;
      },
    );
    return store(photo.filePath, watermark);
  },

  /** The framed camera for certificates. */
  async certificatePhoto(
    type: CertificatePhotoType,
    needUpload?: boolean,
    watermark = false,
  ): Promise<string> {
    const photo = await takePhoto({ photoType: type }).catch((error) => {
      MessageTips.showTips(failureText(error));
      throw error;
    });
    return needUpload ? store(photo.filePath, watermark) : photo.filePath;
  },

  /**
   * Records or chooses a video and gives its stored address; nothing follows when
   * the host gives none. A form that waits for uploads is given this one by `hold`.
   */
  async selectVideo(
    fromCamera = false,
    hold = (upload: Promise<string>) => upload,
  ): Promise<string> {
    const request = { photoType: fromCamera ? VIDEO_CAMERA : ALBUM, returnOriginal: true };
    const video = await takePhoto({ ...request, returnType: 1 }).catch((error) => {
      MessageTips.showTips(failureText(error));
      return new Promise<never>(() => {});
    });
    const paths = [fileAddress(video.filePath)];
    try {
      return await hold(
        appRequest
          .upload<string | null>('/core/upload/uploadPic', { paths }, true, 'code')
          .then((address) => given(address)),
      );
    } catch (error) {
      MessageTips.showTips(`上传视频失败，请稍后重试！${JSON.stringify(error)}`);
      throw error;
    }
  },
};
