import { useRef, type RefObject } from 'react';
import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { media } from '../../services/nativeAPI/media';
import { ActionSheetModal, type ActionSheetHandle } from '../../kit/menus/ActionSheetModal';
import type { EditorHandle } from './Editor';

/** Takes or chooses a picture or a film for the text. The screen draws `sheets`. */
export function useEditorMedia(editor: RefObject<EditorHandle | null>, onAdded: () => void) {
  const films = useRef<ActionSheetHandle>(null);
  const photos = usePhotoChoice({
    count: 1,
    onTaken([address]) {
      if (!address) return;
      editor.current?.insertImage(address);
      onAdded();
    },
  });
  const addFilm = (fromCamera: boolean) =>
    media.selectVideo(fromCamera).then(
      (address) => {
        if (!address) return;
        editor.current?.insertVideo(address);
        onAdded();
      },
      // Whoever failed has told the user.
      () => {},
    );
  return {
    addImage: photos.choose,
    addVideo: () =>
      films.current?.showActionSheet(['相机', '从相册选择'], (index) => void addFilm(index === 0)),
    sheets: (
      <>
        {photos.sheet}
        <ActionSheetModal ref={films} />
      </>
    ),
  };
}
