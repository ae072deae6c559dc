import { takePhoto } from '../../services/nativeAPI/media';
import { tellFailure } from '../../services/feedback/tellFailure';

/** What the host's photo screen is asked for: a picture of the album that is not too large. */
const PICTURE = { returnOriginal: false, photoType: 1, maxSize: 500, returnType: 0 } as const;

/** Address of a picture of the phone's album, to be laid over another one. */
export async function pickPicture(): Promise<string | undefined> {
  try {
    const { filePath } = await takePhoto(PICTURE);
    // The browser's phone has addresses of other kinds.
    return /^\w+:/.test(filePath) ? filePath : `file://${filePath}`;
  } catch (failure) {
    tellFailure(failure);
    return undefined;
  }
}
