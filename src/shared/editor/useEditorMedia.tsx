import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { takeMedia } from '../../kit/form/takeMedia';
import { useTaking } from '../../kit/form/useTaking';
import type { Hold } from '../../kit/form/useFilling';
import { media } from '../../services/nativeAPI/media';
import type { EditorHandle } from './Editor';

/** Takes or chooses a picture or a film for the text. The screen draws `sheets`. */
export function useEditorMedia(
  /** Changes the text; ends when the page has told what it is now. */
  change: (step: (editor: EditorHandle) => void) => Promise<void>,
  hold: Hold,
) {
  const takeImage = useTaking(
    (onChosen, fromCamera: boolean) => takeMedia(fromCamera, {}, onChosen),
    ([address]) => address && change((editor) => editor.insertImage(address)),
    { hold },
  );
  const takeVideo = useTaking(
    (onChosen, fromCamera: boolean) => media.selectVideo(fromCamera, onChosen),
    (address) => change((editor) => editor.insertVideo(address)),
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
