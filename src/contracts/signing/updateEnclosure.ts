import type { PhotoEntry } from '../../kit/form/SortablePhotoGrid';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import { updateContractPhotos } from '../api';

interface Enclosure {
  id: Id;
  /** Addresses in their order. */
  list: string[];
  callback: () => void;
}

/** Stores all photos of a paper contract in place of the former ones. */
export function updateEnclosure({ id, list, callback }: Enclosure): void {
  updateContractPhotos(id, list).then(
    (isKept) => isKept && callback(),
    (failure) => MessageTips.showTips(failureText(failure)),
  );
}

/** What a grid of paper photos does after each change. */
export function storing(id: Id) {
  const store = (photos: PhotoEntry[]) =>
    updateEnclosure({
      id,
      list: photos.map(({ uri }) => uri),
      callback: () => MessageTips.showTips('修改成功'),
    });
  return {
    finishUp: ({ allPicList }: { allPicList: PhotoEntry[] }) => store(allPicList),
    deletePic: ({ newPicList }: { newPicList: PhotoEntry[] }) => store(newPicList),
  };
}
