import ReactNativeBlobUtil from 'react-native-blob-util';
import { silentFailure } from '../failure';
import { encodeAddress } from '../sharing/pageAddress';

/** Only the last segment names the file: the name comes from outside and must not choose a folder. */
export const fileNameOf = (name: string) => {
  const last = name.split(/[/\\]/).pop()!;
  return /^\.*$/.test(last) ? 'download' : last;
};

/** Downloads to the folder that the iPhone's own file app shows; fails unless the whole file came. */
export async function downloadFile(url: string, name: string): Promise<void> {
  const path = `${ReactNativeBlobUtil.fs.dirs.DocumentDir}/${fileNameOf(name)}`;
  const answer = await ReactNativeBlobUtil.config({ path })
    // Before iOS 17 none takes an address with unescaped characters, as in Chinese file names.
    .fetch('GET', encodeAddress(url))
    .catch(() => undefined);
  if (answer?.info().status === 200) return;
  answer?.flush();
  throw silentFailure();
}
