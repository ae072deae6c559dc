import type { CertificatePhotoType } from '../../../services/enums';
import { callHost, failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { appTool } from '../../../services/publicTool/appTool';

/** Tells the user of a failure, which ends what it happened in. */
export function tellAndFail(failure: unknown): never {
  MessageTips.showTips(failureText(failure));
  throw failure;
}

async function takePhoto(photoType: CertificatePhotoType): Promise<string | undefined> {
  const photo = await callHost<{ filePath?: string } | null>('util', 'photo', {
    returnOriginal: false,
    returnType: 0,
    photoType,
  });
  return photo?.filePath;
}

/** The address of a newly taken and stored photo of a paper; nothing when the user gave up. */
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
    return failureText(failure).includes('取消') ? undefined : tellAndFail(failure);
  }
}
