import { globalValueConfig } from '../login/globalValueConfig';
import { appRequest } from '../request/appRequest';
import { storedAddress } from '../request/envelope';
import { showUploading } from '../request/showUploading';
import { told } from '../feedback/tellFailure';

/** Uploads one picture or file, and gives the address under which it is stored. The user hears of a failure. */
export async function storePicture(path: string, watermark = false): Promise<string> {
  const { showAgain, end } = showUploading();
  try {
    const address = storedAddress(
      await appRequest.upload(
        globalValueConfig.imageUpload,
        { paths: [path], watermark: watermark ? 1 : 0, showAgain },
        false,
        'code',
      ),
    );
    end();
    return address;
  } catch (failure) {
    end();
    throw told(failure, `上传文件失败，请稍后重试！${JSON.stringify(failure)}`);
  }
}
