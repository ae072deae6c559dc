import { useRef } from 'react';
import { ActionSheetModal, type ActionSheetHandle } from '../../menus/ActionSheetModal';
import { useLatest } from '../../useLatest';
import { storePhotos, takePhotos, type PhotoRequest } from './photos';

interface PhotoChoice extends Omit<PhotoRequest, 'fromCamera'> {
  /** "file" hands over local paths; anything else uploads them first. */
  urlType?: string;
  /** What the camera and the album are called there. */
  sources?: [camera: string, album: string];
  onTaken: (addresses: string[]) => void;
}

/** For pictures that are more than stored, such as documents that are read. */
interface OwnWay<About extends unknown[]> {
  take: (fromCamera: boolean, ...about: About) => unknown;
}

/**
 * Asks for the camera or the album and hands over what the user takes there:
 *
 *     const { sheet, choose } = usePhotoChoice({ count: 9, onTaken: add });
 *     const { sheet, choose } = usePhotoChoice({
 *       take: (fromCamera, kind: DocumentKind) => readDocument(kind, fromCamera).then(fill, () => {}),
 *     });
 *
 * The owner draws `sheet` and calls `choose`. `ask` has the same sheet offer
 * what can be done with a picture that is there.
 */
export function usePhotoChoice<About extends unknown[] = []>(plan: PhotoChoice | OwnWay<About>) {
  const sheet = useRef<ActionSheetHandle>(null);
  const { sources = ['相机', '从相册选择'] } = 'take' in plan ? {} : plan;

  // Uploads take a while: what is taken joins what the owner holds by then.
  const hand = useLatest((addresses: string[]) => 'onTaken' in plan && plan.onTaken(addresses));

  async function take(fromCamera: boolean, ...about: About) {
    if ('take' in plan) return plan.take(fromCamera, ...about);
    const { urlType, sources: _sources, onTaken: _onTaken, ...wanted } = plan;
    try {
      const paths = (await takePhotos({ ...wanted, fromCamera })).slice(0, wanted.count);
      if (paths.length) hand(urlType === 'file' ? paths : await storePhotos(paths));
    } catch {
      // Whoever failed has told the user, and one who gave up knows.
    }
  }

  const ask = (texts: string[], onChoose: (index: number) => void) =>
    sheet.current?.showActionSheet(texts, onChoose);
  return {
    sheet: <ActionSheetModal ref={sheet} />,
    choose: (...about: About) => ask(sources, (index) => void take(index === 0, ...about)),
    ask,
  };
}
