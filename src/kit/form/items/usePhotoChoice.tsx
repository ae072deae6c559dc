import { useRef } from 'react';
import { ActionSheetModal, type ActionSheetHandle } from '../../menus/ActionSheetModal';

/**
 * Asks for the camera or the album, and has the picture taken there:
 *
 *     const take = useTaking(
 *       (onChosen, fromCamera) => takeMedia(fromCamera, { most: 9 }, onChosen),
 *       (addresses) => add(addresses),
 *     );
 *     const { sheet, choose } = usePhotoChoice(take);
 *
 * The owner draws `sheet` and calls `choose`. `ask` has the same sheet offer
 * what can be done with a picture that is there.
 */
export function usePhotoChoice<About extends unknown[] = []>(
  take: (fromCamera: boolean, ...about: About) => void,
  /** What the camera and the album are called there. */
  sources: [camera: string, album: string] = ['相机', '从相册选择'],
) {
  const sheet = useRef<ActionSheetHandle>(null);
  const ask = (texts: string[], onChoose: (index: number) => void) =>
    sheet.current?.showActionSheet(texts, onChoose);
  return {
    sheet: <ActionSheetModal ref={sheet} />,
    choose: (...about: About) => ask(sources, (index) => take(index === 0, ...about)),
    ask,
  };
}
