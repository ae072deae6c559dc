import { useRef } from 'react';
import { ActionSheetModal, type ActionSheetHandle } from '../../menus/ActionSheetModal';
import { useLatest } from '../useLatest';
import { storePhotos, takePhotos, type PhotoRequest } from './photos';

interface PhotoChoice extends Omit<PhotoRequest, 'fromCamera'> {
  /** "file" hands over local paths; anything else uploads them first. */
  urlType?: string;
  /** What the camera and the album are called there. */
  sources?: [camera: string, album: string];
  onTaken: (addresses: string[]) => void;
}

/**
 * Asks for the camera or the album and hands over what the user takes there.
 * The item draws `sheet` and calls `choose`.
 */
export function usePhotoChoice({
  urlType,
  sources = ['相机', '从相册选择'],
  onTaken,
  ...wanted
}: PhotoChoice) {
  const sheet = useRef<ActionSheetHandle>(null);
  // Uploads take a while: what is taken joins what the owner holds by then.
  const hand = useLatest(onTaken);

  async function take(fromCamera: boolean) {
    try {
      const paths = (await takePhotos({ ...wanted, fromCamera })).slice(0, wanted.count);
      if (paths.length) hand(urlType === 'file' ? paths : await storePhotos(paths));
    } catch {
      // Whoever failed has told the user, and one who gave up knows.
    }
  }

  return {
    sheet: <ActionSheetModal ref={sheet} />,
    choose: () => sheet.current?.showActionSheet(sources, (index) => take(index === 0)),
  };
}
