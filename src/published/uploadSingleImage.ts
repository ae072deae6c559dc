import { storePicture } from '../services/nativeAPI/storePicture';
import { forHosts } from './forHosts';

/** Uploads one picture or file, and hands over the address under which it is stored. */
export function uploadSingleImage(
  path: string,
  watermark: boolean | number | undefined,
  onSuccess: (url: string) => void,
  onFail: (error: unknown) => void,
): void {
  forHosts(storePicture)(path, !!watermark).then(onSuccess, onFail);
}
