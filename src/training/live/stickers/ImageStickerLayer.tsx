/*
 * Keeps the pictures of a cover and draws a sticker for each. The ref and the add handle of a
 * sticker take the same path: pick a picture, add it, then report that a sticker is being edited.
 */
import { useImperativeHandle, type Ref } from 'react';
import { pickPicture } from '../../../shared/posters/pickPicture';
import { ImageSticker } from './ImageSticker';
import {
  startOf,
  useStickers,
  type StickerLayerHandle,
  type StickerLayerProps,
} from './useStickers';

/** The pictures on a cover. */
export function ImageStickerLayer({
  ref,
  renderItem,
}: StickerLayerProps & { ref?: Ref<StickerLayerHandle> }) {
  const { stickers: images, add, change, remove, blur } = useStickers<{ image: string }>();
  const addPicture = async () => {
    const image = await pickPicture();
    // Without a picture nothing is added or reported.
    if (!image) return;
    add({ image });
    renderItem?.();
  };
  useImperativeHandle(ref, () => ({ add: () => void addPicture(), blur }));
  return images.map(({ id, image, isEdit }) => (
    <ImageSticker
      key={id}
      isEdit={isEdit}
      start={startOf(id)}
      image={image}
      onAdd={() => void addPicture()}
      onDel={() => remove(id)}
      onPress={() => {
        // Brings the frame back after a blur; other stickers keep theirs as they are.
        change(id, { isEdit: true });
        renderItem?.();
      }}
    />
  ));
}
