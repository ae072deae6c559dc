import type { PhotoEntry } from '../../kit/form/SortablePhotoGrid';
import { confirm } from '../../services/confirm';
import type { Failure } from '../../services/failure';
import { MessageTips } from '../../services/MessageTips';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { ofLogin } from '../../services/session';
import { updateContractPhotos } from '../api';

interface Enclosure {
  id: Id;
  /** Addresses in their order. */
  list: string[];
  callback: () => void;
}

/** What was to be stored last of each contract: it holds the photos of all changes before it. */
const newest = ofLogin(() => new Map<string, string[]>());

/** Stores all photos of a paper contract in place of the former ones, or offers to try again. */
export function updateEnclosure({ id, list, callback }: Enclosure): void {
  newest().set(String(id), list);
  const isNewest = () => newest().get(String(id)) === list;
  const store = () =>
    updateContractPhotos(id, list)
      .then(given)
      .then(
        callback,
        ({ message, lostChange }: Failure) =>
          isNewest() &&
          confirm(`${message}\n合同照片${lostChange ? '可能' : ''}尚未保存`, '重新保存', () => {
            if (isNewest()) void store();
          }),
      );
  void store();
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
