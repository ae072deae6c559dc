import { useRef } from 'react';
import type {
  PhotoEntry,
  PhotosChanged,
  SortablePhotoGridHandle,
} from '../../kit/form/SortablePhotoGrid';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Id } from '../../services/request/sent';
import { updateEnclosure } from './updateEnclosure';

const addressesOf = (photos: PhotoEntry[] = []) => photos.map(({ uri }) => uri);

/** A grid of the paper photos of a contract, which stores each change. */
export function useStoredPhotos(id: Id) {
  const grid = useRef<SortablePhotoGridHandle>(null);
  // The grid's handle knows of the change once it is drawn, and is gone when an upload ends after its page.
  const store = (photos: PhotoEntry[], former = grid.current?.photos) =>
    updateEnclosure({
      id,
      former: addressesOf(former),
      list: addressesOf(photos),
      callback: () => MessageTips.showTips('修改成功'),
    });
  return {
    grid,
    finishUp: ({ allPicList, oldPicList }: PhotosChanged) => store(allPicList, oldPicList),
    deletePic: ({ newPicList }: { newPicList: PhotoEntry[] }) => store(newPicList),
  };
}
