import { useLatest } from '../kit/useLatest';
import { useNewest } from '../kit/useNewest';
import { media } from '../services/nativeAPI/media';

/** Has a picture chosen and stored, and hands over its address, unless its owner was left meanwhile. */
export function usePicture<About extends unknown[]>(
  take: (address: string, ...about: About) => void,
  width?: number,
  height?: number,
) {
  const newest = useNewest();
  const hand = useLatest(take);
  return (...about: About) =>
    void newest(media.singleImagePickerAndClipUpload(width, height)).then(
      (address) => hand(address, ...about),
      // Whoever failed has told the user, and one who gave up knows.
      () => {},
    );
}
