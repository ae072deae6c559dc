import { useRef } from 'react';
import type { PhotoEntry, SortablePhotoGridHandle } from '../../kit/form/SortablePhotoGrid';
import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import { updateEnclosure } from './updateEnclosure';

const addressesOf = (photos: PhotoEntry[] = []) => photos.map(({ uri }) => uri);

/** A grid of the paper photos of a contract, which stores each change. */
export function useStoredPhotos(id: Id) {
  const grid = useRef<SortablePhotoGridHandle>(null);
  const store = (photos: PhotoEntry[]) =>
    updateEnclosure({
      id,
      // The grid's handle knows of the change once it is drawn.
      former: addressesOf(grid.current?.photos),
      list: addressesOf(photos),
      callback: () => MessageTips.showTips('修改成功'),
    });
  return {
    grid,
    finishUp: ({ allPicList }: { allPicList: PhotoEntry[] }) => store(allPicList),
    deletePic: ({ newPicList }: { newPicList: PhotoEntry[] }) => store(newPicList),
  };
}
