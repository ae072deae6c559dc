import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { takeMedia } from '../../kit/form/takeMedia';
import { useTaking } from '../../kit/form/useTaking';
import type { Hold } from '../../kit/form/useFilling';
import { media } from '../../services/nativeAPI/media';

/** Takes or chooses a picture or a film for the text. The screen draws `sheets`. */
export function useEditorMedia(
  /** Ends when the text holds it. */
  insert: (by: 'insertImage' | 'insertVideo', address: string) => Promise<void>,
  hold: Hold,
) {
  const takeImage = useTaking(
    (onChosen, fromCamera: boolean) => takeMedia(fromCamera, {}, onChosen),
    ([address]) => address && insert('insertImage', address),
    { hold },
  );
  const takeVideo = useTaking(
    (onChosen, fromCamera: boolean) => media.selectVideo(fromCamera, onChosen),
    (address) => insert('insertVideo', address),
    { hold },
  );
  const images = usePhotoChoice(takeImage);
  const videos = usePhotoChoice(takeVideo);
  return {
    addImage: images.choose,
    addVideo: videos.choose,
    sheets: (
      <>
        {images.sheet}
        {videos.sheet}
      </>
    ),
  };
}
