import type { CertificatePhotoType } from '../../../services/enums';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { takePhoto } from '../../../services/nativeAPI/media';
import { appTool } from '../../../services/publicTool/appTool';

/** Tells the user of a failure, which ends what it happened in. */
export function tellAndFail(failure: unknown): never {
  MessageTips.showTips(failureText(failure));
  throw failure;
}

/** The address of a newly taken and stored photo of a paper; nothing when the user gave up. */
export async function storeCertificatePhoto(
  photoType: CertificatePhotoType,
  onTaken: () => void,
): Promise<string | undefined> {
  try {
    const { filePath } = await takePhoto({ returnOriginal: false, returnType: 0, photoType });
    onTaken();
    return await appTool.uploadFile(filePath);
  } catch (failure) {
    return failureText(failure).includes('取消') ? undefined : tellAndFail(failure);
  }
}
