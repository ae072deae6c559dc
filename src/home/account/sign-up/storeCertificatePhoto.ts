import type { CertificatePhotoType } from '../../../services/enums';
import { callHost, failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { appTool } from '../../../services/publicTool/appTool';

async function takePhoto(photoType: CertificatePhotoType): Promise<string | undefined> {
  const photo = await callHost<{ filePath?: string } | null>('util', 'photo', {
    returnOriginal: false,
    returnType: 0,
    photoType,
  });
  return photo?.filePath;
}

/**
 * The address of a newly taken and stored photo of a paper. Nothing when the
 * user gave up, or was told why it failed.
 */
export async function storeCertificatePhoto(
  photoType: CertificatePhotoType,
  onTaken: () => void,
): Promise<string | undefined> {
  try {
    const path = await takePhoto(photoType);
    if (!path) return undefined;
    onTaken();
    return await appTool.uploadFile(path);
  } catch (failure) {
    const text = failureText(failure);
    if (!text.includes('取消')) MessageTips.showTips(text);
    return undefined;
  }
}
