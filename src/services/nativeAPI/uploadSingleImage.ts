/*
 * Uploads one file while an indicator shows, then hides it and reports through one of two
 * callbacks instead of a promise.
 */
import { Platform } from 'react-native';
import { globalValueConfig } from '../globalValueConfig';
import { MessageTips } from '../MessageTips';
import { appRequest } from '../request/appRequest';
import { storedAddress } from '../request/envelope';
import { showUploading } from '../showUploading';

/** Uploads one picture or file, and hands over the address under which it is stored. */
export function uploadSingleImage(
  path: string,
  watermark: boolean | number | undefined,
  onSuccess: (url: string) => void,
  onFail: (error: unknown) => void,
): void {
  const isBare = Platform.OS === 'android' && !path.includes('file://');
  const paths = [isBare ? `file://${path}` : path];
  showUploading();
  appRequest
    .upload(globalValueConfig.imageUpload, { paths, watermark: watermark ? 1 : 0 }, false, 'code')
    .then((url) => storedAddress(url))
    .then(
      (url) => {
        MessageTips.hideLoading();
        onSuccess(url);
      },
      (error) => {
        // Handles a failed upload or a failing `storedAddress`, but no exception from `onSuccess`,
        // which belongs to the same `then`.
        MessageTips.hideLoading();
        MessageTips.showTips(`上传文件失败，请稍后重试！${JSON.stringify(error)}`);
        onFail(error);
      },
    );
}
