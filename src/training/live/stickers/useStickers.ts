import { useRef, useState } from 'react';

interface Sticker {
  id: number;
  isEdit: boolean;
}

/** How far from the edges a new one lies: beside the last one, not on it. */
export const startOf = (id: number) => 20 + (id % 4) * 28;

/** Stickers in the order in which they were added. Each keeps its id, and with it its place and size. */
export function useStickers<Content extends object>() {
  const [stickers, setStickers] = useState<(Sticker & Content)[]>([]);
  const next = useRef(0);
  return {
    stickers,
    add(content: Content) {
      const id = next.current;
      next.current += 1;
      setStickers((held) => [...held, { ...content, id, isEdit: true }]);
    },
    change: (id: number, fields: Partial<Sticker & Content>) =>
      setStickers((held) =>
        held.map((sticker) => (sticker.id === id ? { ...sticker, ...fields } : sticker)),
      ),
    remove: (id: number) => setStickers((held) => held.filter((sticker) => sticker.id !== id)),
    /** Takes frames and handles away. */
    blur: () => setStickers((held) => held.map((sticker) => ({ ...sticker, isEdit: false }))),
  };
}

export interface StickerLayerHandle {
  add(): void;
  blur(): void;
}

export interface StickerLayerProps {
  /** A sticker is edited now. */
  renderItem?: () => void;
}
