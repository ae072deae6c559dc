import type { RefObject } from 'react';
import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { media } from '../../services/nativeAPI/media';
import type { EditorHandle } from './Editor';

/** Takes or chooses a picture or a film for the text. The screen draws `sheets`. */
export function useEditorMedia(editor: RefObject<EditorHandle | null>, onAdded: () => void) {
  const photos = usePhotoChoice({
    count: 1,
    onTaken([address]) {
      if (!address) return;
      editor.current?.insertImage(address);
      onAdded();
    },
  });
  const films = usePhotoChoice({
    take: (fromCamera) =>
      media.selectVideo(fromCamera).then(
        (address) => {
          if (!address) return;
          editor.current?.insertVideo(address);
          onAdded();
        },
        // Whoever failed has told the user.
        () => {},
      ),
  });
  return {
    addImage: photos.choose,
    addVideo: films.choose,
    sheets: (
      <>
        {photos.sheet}
        {films.sheet}
      </>
    ),
  };
}
