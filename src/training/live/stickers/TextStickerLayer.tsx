/*
 * Keeps the texts of a cover, draws a sticker for each, and opens an input for the one that was
 * tapped. What is entered goes back into the list by id, so sticker and input show the same text
 * and colour.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { palettes } from '../../../look/colours';
import { PosterTextInput } from '../../../shared/posters/PosterTextInput';
import { TextSticker } from './TextSticker';
import {
  startOf,
  useStickers,
  type StickerLayerHandle,
  type StickerLayerProps,
} from './useStickers';

/**
 * Shared by all new texts; useStickers copies it into each entry, so a change to one leaves it as
 * it was.
 */
const fresh = { text: '输入内容', color: palettes.poster[0]! };

/** The texts on a cover. */
export function TextStickerLayer({
  ref,
  renderItem,
}: StickerLayerProps & { ref?: Ref<StickerLayerHandle> }) {
  const { stickers: fonts, add, change, remove, blur } = useStickers<typeof fresh>();
  // Only the id is kept: the input reads the current entry, and disappears if that sticker is
  // removed.
  const [typed, setTyped] = useState<number>();
  const typedSticker = fonts.find(({ id }) => id === typed);
  const close = () => setTyped(undefined);
  const addFresh = () => {
    add(fresh);
    renderItem?.();
  };
  useImperativeHandle(ref, () => ({ add: addFresh, blur }));
  return (
    <>
      {fonts.map(({ id, text, color, isEdit }) => (
        <TextSticker
          key={id}
          isEdit={isEdit}
          start={startOf(id)}
          text={text}
          style={{ color }}
          onAdd={addFresh}
          onDel={() => remove(id)}
          onPress={() => {
            change(id, { isEdit: true });
            renderItem?.();
            setTyped(id);
          }}
        />
      ))}
      {typedSticker && (
        <PosterTextInput
          text={typedSticker.text}
          color={typedSticker.color}
          onClose={close}
          onModify={(entered) => change(typedSticker.id, entered)}
        />
      )}
    </>
  );
}
